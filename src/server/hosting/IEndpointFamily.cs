namespace Zuvanta.Server.Hosting;

/// <summary>Requests about one subject. Every class of this kind is found by itself when the server starts, and given what its constructor asks for.</summary>
interface IEndpointFamily
{
    void Declare(EndpointList list);
}
