namespace Zuvanta.Framework;

/// <summary>A component of which a scene has only one, found on first use.</summary>
public abstract class OutGameSingleton<T> : Component where T : OutGameSingleton<T>
{
    static T? instance;

    public static T? Instance
    {
        get
        {
            if (instance.Exists()) return instance;
            instance = Stage.Find<T>();
            if (instance == null) Log.Error($"{typeof(T).Name}をアタッチしているオブジェクトがありません。");
            return instance;
        }
    }

    /// <summary>Keeps the first component of its kind and removes any further one from its object.</summary>
    protected bool CheckInstance()
    {
        if (!instance.Exists()) instance = (T)this;
        if (instance == this) return true;
        Destroy();
        return false;
    }

    protected override void OnWake() => CheckInstance();
}
