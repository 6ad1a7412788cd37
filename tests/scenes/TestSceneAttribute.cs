namespace Zuvanta.Scenes;

/// <summary>Marks a static method that builds a scene for trying something out; the browser lists it by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TestSceneAttribute(string name, string about) : Attribute
{
    public string Name => name;

    /// <summary>What there is to see, in a few words.</summary>
    public string About => about;
}
