extern alias server;

using System.Net.Http.Json;
using System.Text.Json;
using server::Zuvanta.Server;
using server::Zuvanta.Server.Hosting;
using server::Zuvanta.Server.Players;
using server::Zuvanta.Server.Tables;

namespace Zuvanta.Tests.Shop;

/// <summary>The purchase managers with the store and the server that players get. Games end and start as often as a test likes.</summary>
public abstract class StoreStage : GameStage, IDisposable
{
    readonly LocalFiles files = new();
    readonly GameServer server;
    readonly HttpClient http = new();

    protected StoreStage()
    {
        var settings = ServerSettings.Load(Path.Combine(UserFolder.Data, "server"));
        server = GameServer.Start(settings).Result;
        http.BaseAddress = new(server.Address);
        http.DefaultRequestHeaders.Add("tamsu-nezumi", settings.ApiKey);
        ApiSettings.Use(new() { Address = server.Address, ApiKey = settings.ApiKey, FileKeys = Crypto.guids });
        driver.BeforeFrame = AwaitRequests;
        SetPrices(120);
    }

    protected static IAPManager Store => IAPManager.Instance;

    protected static UserDataJSONFormatChild Data => OutGameAPIDataManager.instance!.userDataFromServer!.user_data;

    PlayerData PlayerData => (PlayerData)server.Services.GetService(typeof(PlayerData))!;

    protected static string? BoxText => Stage.FindAll<MsgBox3>() is [.., { IsShow: true } box] ? box.text.Text : null;

    public virtual void Dispose()
    {
        Stage.Reset();
        http.Dispose();
        server.DisposeAsync().AsTask().Wait();
        files.Dispose();
    }

    /// <summary>Makes an account.</summary>
    private protected Person Join()
    {
        var user = Post("/auth/anonymous", new());
        string id = Post("/auth/id_token", user).GetProperty("idtoken").GetString()!;
        var account = Post("/api/v1/users", new { user_id = user.GetProperty("uid").GetString(), idtoken = id, name = "はなこ", select_chara_id = 3 });
        var person = new Person(account.GetProperty("user_id").GetString()!, id);
        Change(person, static player => (player.Get<Purchases>().birth_year, player.Get<Purchases>().birth_month) = (1990, 1));
        return person;
    }

    /// <summary>Ends the game that runs, whatever it does, and starts one on the same machine.</summary>
    /// <param name="isFromLauncher">The launcher's store sells, and not that of the device.</param>
    private protected void StartGame(Person person, bool isFromLauncher = false, string token = "/pf_access_token=t")
    {
        Stage.Reset();
        files.Restart();
        CreateInstance();
        if (isFromLauncher) Stage.Place(new SceneObject("launcher") { Components = { new DMMIAPManager { Arguments = ["game", token] } } }, Stage.Persistent);
        SignIn(person);
    }

    private protected void SignIn(Person person)
    {
        OutGameAPIDataManager.instance!.InitOutGameAPIDataManager();
        OutGameAPIDataManager.instance.AuthorizeUser(person.User, person.IdToken, "Android", null);
        Assert.True(driver.WaitUntil(static () => OutGameAPIDataManager.instance.authorizationComplete));
    }

    /// <summary>Opens the store and lets it deliver what is left over.</summary>
    protected void OpenStore()
    {
        bool? isOpen = null;
        Store.init(success => isOpen = success);
        Assert.True(driver.WaitUntil(() => isOpen != null && Store.isDone()));
        driver.Wait(1);
        Assert.True(isOpen);
    }

    protected ShopItemJSONFormat FindLine(string product)
    {
        var list = OutGameAPIDataManager.instance!.Ask<ShopItemsListResult>(OutGameAPIDataManager.instance.GetShopList);
        Assert.True(driver.WaitUntil(() => list.finished));
        return list.returnData!.shop_item.Values.SelectMany(static lines => lines).Single(line => line.iap_item?.iapid == product);
    }

    /// <summary>Buys as the stalls do; the answer is none as long as it isn't over.</summary>
    protected static Func<bool?> Buy(ShopItemJSONFormat line)
    {
        bool? isCredited = null;
        Store.purchase(line.iap_item!.iapid, isPaid =>
        {
            if (isPaid) Store.verifyItem(line, 1, success => isCredited = success);
            else isCredited = false;
        });
        return () => isCredited;
    }

    protected void Press(string button)
    {
        Assert.True(driver.WaitUntil(() => Stage.Find<PaymentWindow>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Tap("payment/window/" + button);
    }

    /// <summary>How often a player has been charged, how often that has been credited, and the gems.</summary>
    private protected (int Charged, int Credited, int Gems) ReadBooks(Person person) => PlayerData.Read(work =>
    {
        var (purchases, purse) = (work.Find(person.User).Get<Purchases>().made, work.Find(person.User).Get<Purse>());
        return (purchases.Count, purchases.Count(static purchase => purchase.is_credited), purse.free_gem);
    });

    /// <summary>Changes what the server keeps of a player.</summary>
    private protected void Change(Person person, Action<Player> change) => PlayerData.Change(work =>
    {
        change(work.Find(person.User));
        return true;
    }).Wait();

    /// <summary>The store asks only about what costs something.</summary>
    void SetPrices(int yen)
    {
        var (gems, offers) = (PlayerData.Tables.Get<ShopTable>().Gems, PlayerData.Tables.Get<OfferTable>());
        for (int i = 0; i < gems.Length; i++) gems[i] = gems[i] with { Yen = yen };
        for (int i = 0; i < offers.Count; i++) offers[i] = offers[i] with { Yen = yen };
    }

    JsonElement Post(string path, object body)
    {
        using var reply = http.PostAsJsonAsync(path, body).Result;
        return reply.EnsureSuccessStatusCode().Content.ReadFromJsonAsync<JsonElement>().Result;
    }

    private protected sealed record Person(string User, string IdToken);
}
