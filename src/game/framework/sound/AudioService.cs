namespace Zuvanta.Framework;

/// <summary>Base of the players that are made once, from their template, and outlive every scene.</summary>
public abstract class AudioService<T> : Component where T : AudioService<T>
{
    Routine? preparation;

    /// <summary>None until it has been created.</summary>
    public static T? instance => Only<T>.Current;

    public static T? GetInstance() => instance;

    /// <summary>Creates the player unless there is one, and ends when it is ready to play.</summary>
    public static Steps LoadInstanceCoroutine(Component? behaviour = null)
    {
        if (instance == null)
        {
            var template = Catalogue.Load<Template>("etc_common/" + typeof(T).Name);
            try
            {
                yield return Wait.For(template);
                if (instance == null) template.Result?.Place(Stage.Persistent);
            }
            finally
            {
                template.Release();
            }
        }
        if (instance?.preparation is { } preparation) yield return preparation;
    }

    /// <summary>What the player needs before its first sound. It goes on when the scene that has asked for the player ends.</summary>
    protected virtual Steps InitCoroutine()
    {
        yield break;
    }

    protected override void OnWake()
    {
        if (Only<T>.Enter((T)this)) preparation = Run(InitCoroutine());
    }

    protected override void OnDestroy() => Only<T>.Leave((T)this);
}
