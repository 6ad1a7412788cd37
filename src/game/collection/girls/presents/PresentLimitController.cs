namespace Zuvanta.Collection;

/// <summary>The breakthrough to a higher limit: presents fill the way there instead of a level.</summary>
public sealed class PresentLimitController : PresentController
{
    public PresentLimitController() => isLimit = true;
}
