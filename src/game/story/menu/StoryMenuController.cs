namespace Zuvanta.Story;

/// <summary>The list of all stories, from which they are started and to which they lead back.</summary>
public sealed partial class StoryMenuController : ControllerBase
{
    public sealed partial class CategoryGroup
    {
        public sealed partial class Category
        {
            public enum id { none, main, sorrin, Event }
        }
    }
}
