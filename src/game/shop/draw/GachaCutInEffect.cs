namespace Zuvanta.Shop;

/// <summary>Introduces a girl whom the player gets elsewhere than at the shrine, over whatever screen is shown.</summary>
public sealed class GachaCutInEffect : GachaEffect
{
    string variation_id = "", variation_name = "", voice_id = "";

    /// <param name="voice_id">The line that she says; her usual one if this is empty.</param>
    public static GachaCutInEffect start(string variation_id, string variation_name, string voice_id)
    {
        var effect = start<GachaCutInEffect>(getSafeArea().Parent);
        (effect.variation_id, effect.variation_name, effect.voice_id) = (variation_id, variation_name, voice_id);
        return effect;
    }

    public override void stop() => done();

    protected override void OnStart() => Run(Introduce());

    Steps Introduce()
    {
        m_root!.ActiveSelf = false;
        var loaded = new SceneObject?[1];
        yield return Wait.For(loadPrefabsAsync([CutInAddress], loaded));
        m_root.ActiveSelf = true;
        setMode(MODE_MAIN);
        if (loaded[0] is { } card)
        {
            card.ActiveSelf = false;
            var girl = new Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result
            {
                category = "char", some_id = variation_id, voice_id = voice_id, new_chara_data = new() { variation = new() { variation_name = variation_name } },
            };
            var cutin = new CutIn(card, girl, Item.getRare(girl), this);
            yield return Wait.For(cutin.createAsync());
            yield return Wait.For(cutin.playAsync());
        }
        stop();
    }
}
