using System.Reflection;

namespace Zuvanta.Scenes;

/// <summary>One entry of the browser.</summary>
public sealed record TestScene(string Name, string About, Func<SceneObject> Build)
{
    /// <summary>All scenes of this project by name.</summary>
    public static IReadOnlyList<TestScene> All { get; } =
    [
        .. from type in typeof(TestScene).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
           let mark = method.GetCustomAttribute<TestSceneAttribute>()
           where mark != null
           orderby mark.Name
           select new TestScene(mark.Name, mark.About, method.CreateDelegate<Func<SceneObject>>()),
    ];

    public static TestScene? Find(string name) => All.FirstOrDefault(scene => scene.Name == name);

    /// <summary>Puts the scene in the place of the present one.</summary>
    public void Show() => Stage.ShowScene(Name, Build);
}
