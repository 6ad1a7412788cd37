namespace Zuvanta.Api;

/// <summary>The account of players who come from a store's launcher.</summary>
public sealed class DmmAuth : Component
{
    /// <summary>The launcher has asked for the store's test environment.</summary>
    public bool sandbox { get; set; }

    /// <summary>1 when the launcher's account has been checked, −1 when that has failed.</summary>
    public int dmm_accountcheck_status_code { get; set; }
}
