namespace Zuvanta.Api;

/// <summary>Leads back to the title from anywhere.</summary>
public sealed class ReauthorizationController : TransitionalScene;
