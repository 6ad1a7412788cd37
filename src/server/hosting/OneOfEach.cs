namespace Zuvanta.Server.Hosting;

/// <summary>Finds what belongs together by its kind, so that nothing has to be registered.</summary>
static class OneOfEach
{
    /// <summary>An object of every class that is a <typeparamref name="T"/>.</summary>
    public static T[] Of<T>() =>
        [.. typeof(T).Assembly.GetTypes().Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
            .Select(static type => (T)Activator.CreateInstance(type)!)];
}
