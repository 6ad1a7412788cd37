namespace Zuvanta.Platform;

/// <summary>
/// Builds objects of one kind; the catalogue finds it by address like any other content,
/// and is done with loading it when everything that such an object shows is there.
/// </summary>
public sealed class Template(Func<SceneObject> build) : IUsesAssets
{
    /// <summary>Makes a template known under an address.</summary>
    public static void Register(string address, Func<SceneObject> build) => Catalogue.Register(address, () => new Template(build));

    /// <summary>Makes a family of templates known under a pattern such as "Stamp/Character_stamp_{id}".</summary>
    public static void Register(string pattern, Func<IReadOnlyDictionary<string, string>, SceneObject> build) =>
        Catalogue.Register(pattern, values => new Template(() => build(values)));

    /// <summary>A new object tree that isn't in a scene yet.</summary>
    public SceneObject Build() => build();

    /// <summary>Puts a new object under a parent, or at the top of the scene.</summary>
    public SceneObject Place(SceneObject? parent = null) => Stage.Place(build(), parent);

    public IEnumerable<AssetHandle> LoadAssets() => build().GetAllInChildren<IUsesAssets>().SelectMany(static user => user.LoadAssets());
}
