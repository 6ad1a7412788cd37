namespace Zuvanta.Server.Hosting;

/// <summary>A request that the server understands.</summary>
/// <param name="Path">The whole path of its address.</param>
/// <param name="Input">Type of the body; none if there is nothing to read in it.</param>
/// <param name="Changes">Whether the answer may change data. Such requests come one after another and are never carried out twice.</param>
sealed record Endpoint(string Method, string Path, Access Access, Type? Input, bool Changes, Func<Call, object?, object> Answer);
