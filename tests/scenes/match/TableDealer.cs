using System.Numerics;
using Zuvanta.Api;
using Zuvanta.Bridge;
using Zuvanta.Match;
using Zuvanta.Platform;
using Zuvanta.Table;

namespace Zuvanta.Scenes.MatchScenes;

/// <summary>Lays out positions of the engine on the table of a match, without its controller.</summary>
public sealed class TableDealer : Component
{
    public required Action<TableDealer> Play { get; init; }

    protected override void OnStart() => Run(Load());

    IEnumerator<Wait> Load()
    {
        yield return Wait.For(CardManager.InitCourutine());
        yield return Wait.For(CardManager.GetInstance()!.LoadCardImageCoroutine());
        yield return Wait.For(ScreenBG.GetInstance()!.LoadCoroutine(GameKoikoi2.stageID));
        yield return Wait.For(KoikoiFirstAnime.GetInstance()!.FirstInCoroutine());
        yield return Wait.For(KoikoiFirstAnime.GetInstance()!.FirstInCoroutine2());
        Play(this);
    }

    /// <summary>Deals a seed and lays all cards where they belong.</summary>
    public void Deal(uint seed)
    {
        var think = GlobalStates.think;
        think.Init(Think.RuleType.Koikoi, seed);
        think.GetStatus();
        for (int i = 0; i < 24; i++) Create(0, false, Object.FindDeep("yama")!, new(0, i * 0.5f), 0.515625f);
        foreach (var hand in Stage.FindAll<TefudaGroup>())
        {
            foreach (int card in Rule.CardsToCardList(think.m_hand[hand.seatNo])) Create(card, hand.seatNo == 0, hand.Object, default, hand.cardScale);
            Run(hand.OrganizeCoroutine(0));
        }
        var table = Stage.Find<BafudaGroupManager>()!;
        foreach (int card in Rule.CardsToCardList(think.m_tableCards))
            table.AttachGroup(Create(card, true, Object, default, table.bafudaGroups[0].cardScale), table.GetEmptyIndex(-1));
        table.CalcCardCapacity();
        Run(table.OrganizeCoroutine(0));
    }

    static CardObj Create(int card, bool isOpen, SceneObject parent, Vector2 position, float scale) =>
        CardObj.CreateCard(CardTemplates.Card, card, isOpen, false, 0, parent, position, scale);
}
