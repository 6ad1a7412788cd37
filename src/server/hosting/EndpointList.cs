using System.Collections;
using Microsoft.Extensions.DependencyInjection;

namespace Zuvanta.Server.Hosting;

/// <summary>All requests that the server understands.</summary>
sealed class EndpointList : IEnumerable<Endpoint>
{
    const string Root = "/api/v1/";

    readonly List<Endpoint> endpoints = [];

    /// <summary>Those of all families.</summary>
    /// <param name="services">What families ask for in their constructors.</param>
    public static EndpointList OfAllFamilies(IServiceProvider services)
    {
        var list = new EndpointList();
        foreach (var type in typeof(EndpointList).Assembly.GetTypes())
            if (type.IsClass && type.IsAssignableTo(typeof(IEndpointFamily))) ((IEndpointFamily)ActivatorUtilities.CreateInstance(services, type)).Declare(list);
        return list;
    }

    /// <summary>Reads something.</summary>
    public void Get<TReply>(string path, Access access, Func<Call, TReply> answer) where TReply : notnull =>
        Add("GET", path, access, null, false, (call, _) => answer(call));

    /// <summary>Reads something, and keeps that the player has been told.</summary>
    public void Tell<TReply>(string path, Access access, Func<Call, TReply> answer) where TReply : notnull =>
        Add("GET", path, access, null, true, (call, _) => answer(call));

    /// <summary>Changes something, as the address says.</summary>
    public void Post<TReply>(string path, Access access, Func<Call, TReply> answer) where TReply : notnull =>
        Add("POST", path, access, null, true, (call, _) => answer(call));

    /// <summary>Changes something, as the body says.</summary>
    public void Post<TInput, TReply>(string path, Access access, Func<Call, TInput, TReply> answer) where TReply : notnull =>
        Add("POST", path, access, typeof(TInput), true, (call, input) => answer(call, (TInput)input!));

    /// <summary>Reads something about what the body tells.</summary>
    public void Ask<TInput, TReply>(string path, Access access, Func<Call, TInput, TReply> answer) where TReply : notnull =>
        Add("POST", path, access, typeof(TInput), false, (call, input) => answer(call, (TInput)input!));

    public void Delete<TReply>(string path, Access access, Func<Call, TReply> answer) where TReply : notnull =>
        Add("DELETE", path, access, null, true, (call, _) => answer(call));

    public IEnumerator<Endpoint> GetEnumerator() => endpoints.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Paths that start with a slash don't belong to the game's own interface.</summary>
    void Add(string method, string path, Access access, Type? input, bool changes, Func<Call, object?, object> answer) =>
        endpoints.Add(new(method, path.StartsWith('/') ? path : Root + path, access, input, changes, answer));
}
