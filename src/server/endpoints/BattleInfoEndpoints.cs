namespace Zuvanta.Server.Endpoints;

/// <summary>Tells what there is beside ranked matches, as each <see cref="IBattleInfo"/> knows it, and who leads the ranks.</summary>
sealed class BattleInfoEndpoints : IEndpointFamily
{
    static readonly IBattleInfo[] parts = OneOfEach.Of<IBattleInfo>();

    public void Declare(EndpointList list) => list.Get("battle/info", Access.Player, static call =>
    {
        var info = new GetBattleInfoResponse { mvp = new() { mvp_char_id = Leaders.Of(call.Tables, call.Now) } };
        foreach (var part in parts) part.Tell(call, info);
        return info;
    });
}
