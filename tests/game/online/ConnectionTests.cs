/*
 * Runs the game's NetworkGame against a scripted EventServer on the same machine and compares what
 * is sent, queued and handed out. The constructor connects the two and leaves the pump closed, so
 * that replies stay in resQueue until a test sets pump.IsActive. What the pump then hands out is
 * noted in heard, in order of arrival. Tests send from either end and read the server's side with
 * NextValue or Next, and the game's side through Await, which runs frames as news comes in. Room
 * and user data are static and are cleared in Dispose.
 */
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>What goes to and fro between the game and the battle server.</summary>
public sealed class ConnectionTests : ServerStage
{
    readonly EventServer battle = new();
    readonly NetworkRecieveEvents pump = new();
    /// <summary>
    /// Replies are noted by their api, events of the socket itself, such as disconnect, by their
    /// own name.
    /// </summary>
    readonly List<string> heard = [];

    static NetworkGame connection => NetworkGame.GetInstance()!;

    public ConnectionTests()
    {
        NetworkGame.CreateInstance();
        client.userDataFromServer = new() { online_svr_url = battle.Url };
        Stage.Place(new SceneObject("pump") { Components = { pump } });
        pump.OnRecieveEvent += (_, api, message) => heard.Add(api == "socket_event" ? NetworkGame.GetSocketEventName(message) : api);
        Connect();
    }

    public override void Dispose()
    {
        GlobalStates.networkDataRoomObj.Clear();
        GlobalStates.networkDataUserInfo.Clear();
        battle.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The messages are compared as text, so the order of the fields counts too. The cases share
    /// one connection and run in order, with the token t1 that Connect has handed out. An empty
    /// password or event id is left out of the message, not sent empty.
    /// </summary>
    [Fact]
    public void Messages_are_worded_as_the_server_expects_them()
    {
        var room = GlobalStates.networkDataRoomObj;
        (room.room_type, room.client_param.teban_uid) = ("2", ["A", "B"]);
        // SendPut is given 120 both times. It goes out as 60 for A, whose limit is 60, and as 135
        // for B, whose limit is 300.
        room.moti_sec_limit = new() { ["A"] = 60, ["B"] = 300 };
        // Room type 2 has a rating and is entered with 1200; type 1 has none and is entered with
        // 0.
        GlobalStates.networkDataUserInfo.rating["2"] = new() { rating = 1200 };
        (Action Send, string Message)[] cases =
        [
            (() => connection.Init("U", "key"), """{"api":"init_authorize","lang":"ja","client_id":"zuvanta","client_version":2,"platform":"Android","user_id":"U","app_user_key":"key","option":{"get_room_cnt":true},"debug":true,"token":"t1"}"""),
            (connection.SendAlive, """{"api":"alive"}"""),
            (() => connection.EntryRoomInfo("1"), """{"api":"entry_room_info","rooms_type":["1"],"token":"t1"}"""),
            (() => connection.Entry("", true, "1", "", NetworkGame.BattleMode.Normal), """{"api":"entry_ex","premium":false,"use_com":true,"room_type":"1","battle_mode":0,"select_rating":"","rating":0,"moti_sec":120,"token":"t1"}"""),
            (() => connection.Entry("", true, "2", "7", NetworkGame.BattleMode.DoJo), """{"api":"entry_ex","premium":false,"use_com":true,"room_type":"2","event_id":"7","battle_mode":1,"select_rating":"","rating":1200,"moti_sec":120,"token":"t1"}"""),
            (connection.EntryCancel, """{"api":"entry_ex_cancel","token":"t1"}"""),
            (() => connection.ReservedRoom("", "1"), """{"api":"reserved_room","room_type":"1","expire":600,"moti_sec":120,"token":"t1"}"""),
            (() => connection.ReservedRoom("482", "1"), """{"api":"reserved_room","room_type":"1","password":"482","expire":600,"moti_sec":120,"token":"t1"}"""),
            (connection.RoomCancel, """{"api":"reserved_room_cancel","token":"t1"}"""),
            (() => connection.JoinRoom("482"), """{"api":"join_room","password":"482","token":"t1"}"""),
            (() => connection.SendPut(ulong.MaxValue, 0, 1, 120, false, 0, -1, []), """{"api":"send_put_ex","data":{"coord":["18446744073709551615"],"now_uid":"A","next_uid":"B","remaining_time":60,"limit_time":60,"game_end":false,"game_end_status":0,"extra":{}},"token":"t1"}"""),
            (() => connection.SendPut(0, 1, 0, 120, true, 0, -1, null), """{"api":"send_put_ex","data":{"coord":["0"],"now_uid":"B","next_uid":"A","remaining_time":135,"limit_time":135,"game_end":true,"game_end_status":0,"win_uid":"","result":{}},"token":"t1"}"""),
            (connection.SendResign, """{"api":"resign","token":"t1"}"""),
            (() => connection.SendStamp("A", "50010001"), """{"api":"send_room_data","room_data":{"stamp":{"uid":"A","stampID":"50010001"}}}"""),
            (connection.Rematching, """{"api":"rematching","room_type":"2","moti_sec":120,"token":"t1"}"""),
        ];
        foreach (var (send, message) in cases)
        {
            send();
            Assert.Equal(message, battle.NextValue());
        }
    }

    /// <summary>
    /// The last entry of coord is the action. Entries are read in order, so a bad one makes the
    /// reading fail with the 5 before it still in place and tesu not yet read, hence -1. The last
    /// case is one more than a ulong can hold. Players become their index in teban_uid: B is 1, the
    /// unknown C is -1. A winner is read only when game_end is true, so the first case gives -1
    /// although it names A.
    /// </summary>
    [Theory]
    [InlineData("""{"coord":["5","18446744073709551615"],"tesu":3,"now_uid":"B","game_end":false,"win_uid":"A"}""", true, ulong.MaxValue, 3, 1, -1)]
    [InlineData("""{"coord":["7"],"now_uid":"C","game_end":true,"win_uid":"A"}""", true, 7ul, -1, -1, 0)]
    [InlineData("""{"coord":["5","x"],"tesu":3}""", false, 5ul, -1, 0, -1)]
    [InlineData("""{"coord":["5","18446744073709551616"],"tesu":3}""", false, 5ul, -1, 0, -1)]
    public void A_relayed_action_is_read(string data, bool isRead, ulong action, int count, int mover, int winner)
    {
        using var log = new LogCapture();
        GlobalStates.networkDataRoomObj.client_param.teban_uid = ["A", "B"];
        Assert.Equal(isRead, NetworkGame.ReadPutData(JsonElement.Parse(data), out var put));
        Assert.Equal((action, count, mover, winner), (put.sasite, put.tesu, put.teban, put.winTeban));
    }

    [Fact]
    public void Replies_come_one_for_each_wait_and_stamps_by_themselves()
    {
        // Runs after the handler that notes the message. It keeps the pump open after a
        // server_message and closes it after anything else, so one wait can bring a server_message
        // together with the reply behind it.
        pump.OnRecieveEvent += static (pump, api, _) => pump.IsActive = api == "server_message";
        foreach (string api in (string[])["server_info", "server_room_data", "first", "server_message", "second", "third"])
            battle.Say($$"""{"api":"{{api}}","connect":7,"room_cnt":3}""");
        // Six messages were sent, but server_info and server_room_data don't join this queue,
        // which leaves four.
        Await(static () => connection.resQueue.Count == 4);
        Assert.Equal((7, 3), (connection.networkConnectCount, connection.networkRoomCount));

        driver.Wait(0.1f);
        // The pump is still closed, so heard holds no more than what Connect left there.
        Assert.Equal(["response_connect"], heard);
        foreach (string[] wait in (string[][])[["first"], ["server_message", "second"], ["third"]])
        {
            heard.Clear();
            pump.IsActive = true;
            driver.Wait(0.1f);
            Assert.Equal(wait, heard);
        }

        // Room data has its own receiver. The message has been kept since the start and is handed
        // out once that receiver is on the stage.
        var stamps = new NetworkRecieveOtherEvents { IsActive = true };
        stamps.OnRecieveEvent += (_, api, _) => heard.Add(api);
        Stage.Place(new SceneObject("stamps") { Components = { stamps } });
        driver.Wait(0.1f);
        Assert.Equal("server_room_data", heard[^1]);
    }

    /// <summary>
    /// The pump turns a reply into a call of the matching method of a NetworkGameReciever. Follower
    /// puts the arguments into words, so the second value shows both which method was called and
    /// with what.
    /// </summary>
    [Theory]
    [InlineData("""{"api":"response_err","message":"closed","statusCode":7}""", "closed 7")]
    [InlineData("""{"api":"response_init_authorize","err":-3}""", "refused -3")]
    [InlineData("""{"api":"server_matching","room_id":"R1"}""", "room R1")]
    public void A_reply_reaches_its_own_handler(string message, string told)
    {
        Stage.Place(new SceneObject("follower") { Components = { new Follower(heard) } });
        driver.Frame();
        pump.IsActive = true;
        battle.Say(message);
        Await(() => heard.Contains(told));
    }

    /// <summary>
    /// The token is taken over on arrival: the pump is closed and the message still lies in the
    /// queue when the next one is sent with t2.
    /// </summary>
    [Fact]
    public void Any_message_may_bring_a_new_token()
    {
        battle.Say("""{"api":"server_message","token":"t2"}""");
        Await(static () => connection.resQueue.Count == 1);
        connection.SendResign();
        Assert.Equal("""{"api":"resign","token":"t2"}""", battle.NextValue());
    }

    [Fact]
    public void Whoever_is_known_to_the_server_stays_in_touch()
    {
        // A reply with auth false is queued like others but must not count as signed in.
        battle.Say("""{"api":"response_init_authorize","auth":false}""");
        Await(static () => connection.resQueue.Count == 1);
        Assert.False(connection.IsInit);
        battle.Say("""{"api":"response_init_authorize","auth":true}""");
        Await(static () => connection.IsInit);
        // Stops just short of the interval. The resignation must come out first, which shows that
        // no alive was sent early, and the alive must follow within the next 0.2 seconds, which
        // shows that sending something else doesn't put it off.
        driver.Wait(NetworkGame.SEND_ALIVE_INTERVAL - 0.1f);
        connection.SendResign();
        driver.Wait(0.2f);
        Assert.Equal(["""{"api":"resign","token":"t1"}""", """{"api":"alive"}"""], [battle.NextValue(), battle.NextValue()]);
    }

    /// <summary>
    /// Goes through three endings on one server: a cut that is told as disconnect, a Disconnect of
    /// one's own that is not told, and an attempt to connect when nobody listens any more.
    /// </summary>
    [Fact]
    public void A_lost_connection_is_told_once_and_a_closed_one_not_at_all()
    {
        using var log = new LogCapture();
        pump.IsActive = true;
        battle.Cut();
        Await(() => heard.Count > 1);
        Assert.Equal(["response_connect", "disconnect"], heard);
        Assert.Equal((false, false), (connection.IsConnect, connection.IsInit));
        // The server's note of the cut has to be taken out first, or Admit would find it in place
        // of the next player's packet.
        Assert.Equal("broken", battle.Next());

        Connect();
        connection.Disconnect();
        Assert.Equal(["41", "end"], [battle.Next(), battle.Next()]);
        heard.Clear();
        // The port no longer takes connections, so the next Connect must fail. Had the Disconnect
        // above been told, it would stand in heard before the connect_error.
        battle.Dispose();
        connection.Connect();
        pump.IsActive = true;
        Await(() => heard.Count > 0);
        Assert.Equal(["connect_error"], heard);
    }

    /// <summary>Lets time pass only when there is news.</summary>
    void Await(Func<bool> condition)
    {
        while (!condition())
        {
            // The socket works in real time, while the stage clock moves with the frames. Waiting
            // here therefore costs no stage time and sets off no timeouts.
            Assert.True(SpinWait.SpinUntil(static () => Dispatcher.HasWork, TimeSpan.FromSeconds(20)), "There is no news.");
            driver.Frame();
        }
    }

    /// <summary>
    /// Admit waits for the player's packet, so the reply with the token can't be sent before there
    /// is a connection. The pump is open just long enough to hand out response_connect, which stays
    /// in heard for the tests that expect it, and is closed again so that later messages wait in
    /// the queue.
    /// </summary>
    void Connect()
    {
        heard.Clear();
        connection.Connect();
        battle.Admit();
        battle.Say("""{"api":"response_connect","message":"","token":"t1"}""");
        pump.IsActive = true;
        Await(static () => connection.IsConnect);
        driver.Frame();
        pump.IsActive = false;
    }

    /// <summary>
    /// Writes into the list it is given, here the same heard that the pump's handler fills.
    /// </summary>
    sealed class Follower(List<string> told) : NetworkGameReciever
    {
        protected override void OnNetworkGameResponseError(string message, int statusCode) => told.Add($"{message} {statusCode}");

        protected override void OnNetworkGameResponseInit(int err, int connect, int roomCount) => told.Add($"refused {err}");

        protected override void OnNetworkGameServerMatching(string roomID) => told.Add("room " + roomID);
    }
}
