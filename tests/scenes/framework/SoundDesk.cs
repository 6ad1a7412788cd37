/*
 * Builds a desk with one key for each sound and three volume sliders below, and a second scene
 * that shows the download screen after a failure. The desk is laid out as it is filled: Add and
 * EndGroup move a shared column and top, so the order of the calls decides where a key stands. Key
 * makes the keys and Volume the sliders.
 */
namespace Zuvanta.Scenes.FrameworkScenes;

public static class SoundDesk
{
    const int Columns = 5;

    static readonly string[] music = ["39970001", "39970002", "39970003", "39970004", "39970005", "39970007", "39970019", "39970020", "39970021"];

    [TestScene("sounds", "effects, music with its fades, voices and jingles, under the player's volumes")]
    public static SceneObject Build()
    {
        var desk = new SceneObject("sounds") { Place = Place.Fill(), Components = { new Picture("ui/home-moon-night"), new Services() } };
        float top = 50;
        int column = 0;

        // Distinct drops names that share a value, which would otherwise give two equal keys, and
        // negative values get no key.
        foreach (var type in Enum.GetValues<SEType>().Distinct().Where(static type => type >= 0)) Add($"{type}", () => CommonSE.PlaySE(type));
        EndGroup();
        foreach (string id in music) Add("曲 " + id[^2..], () => Play(id));
        Add("曲を止める", BGM.Stop);
        EndGroup();
        for (int i = 1; i <= 12; i++)
        {
            // Made inside the loop, so each key keeps its own text, such as "007" for 7. A
            // captured i would be 13 for all of them once the loop is over.
            string girl = $"{i:D3}";
            Add($"声 {i}", () => AudioVoice.Instance.play(girl, "1010"));
        }
        Add("声を消す", () => AudioVoice.Instance.fadeout());
        EndGroup();
        // Enum values come in ascending order, so this leaves out the lowest one.
        foreach (var id in Enum.GetValues<AudioJingle.id>().Skip(1)) Add($"ジングル {(int)id % 100}", () => AudioJingle.Instance.play((int)id));
        EndGroup();
        // Reads top after the last EndGroup, so the sliders stand below the keys however many
        // there are.
        Volume("曲", 190, top, static step => AudioController.GetInstance()?.SetBGMVolume(step, false)).Parent = desk;
        Volume("効果音", 540, top, static step => AudioController.GetInstance()?.SetSEVolume(step, false)).Parent = desk;
        Volume("声", 890, top, static step => AudioController.GetInstance()?.SetVoiceVolume(step, false)).Parent = desk;
        return desk;

        void Add(string label, Action press)
        {
            // Keys are 200 wide and 208 apart: the fifth begins at 25 + 4 * 208 = 857 and ends at
            // 1057.
            Key(label, Place.Box(25 + column * 208, top, 200, 84), press).Parent = desk;
            if (++column == Columns) (column, top) = (0, top + 90);
        }

        void EndGroup()
        {
            // A full row has already moved top down in Add, so only a row that is partly filled
            // needs it here. The music group has 9 + 1 = 10 keys and adds just the gap of 24; the
            // voices have 13 and add 90 + 24.
            if (column > 0) top += 90;
            (column, top) = (0, top + 24);
        }
    }

    static void Play(string id) => BGM.GetInstance()?.Run(BGM.AudioPlayCoroutine(BGM.GetInstance()!, "BGM/" + id, 0, 1, 1));

    [TestScene("download", "the screen that fetches new content")]
    public static SceneObject DownloadScreen()
    {
        var screen = Catalogue.LoadNow<Template>("Scenes/Download").Result!.Build();
        var download = screen.Get<Download>()!;
        screen.Add(new Services());
        screen.Add(new AtStart(() =>
        {
            // Comes first, so that no running routine of the download goes on to overwrite the
            // values set below.
            download.StopRoutines();
            download.downloadButton.ActiveSelf = true;
            download.meter.Fill = 0.4f;
            // Goes with the 70.00％ in the text; change both together.
            download.meterAll.Fill = 0.7f;
            download.text.Text = "size:12,345,678\n70.00％\n3/4";
            download.errText.Text = "ダウンロードできませんでした。\n通信状況を確認してから\n再度お試しください。";
        }));
        return screen;
    }

    static SceneObject Key(string label, Place place, Action press)
    {
        var key = Kit.Piece(label, "ui/tab-off", place, Kit.Text("label", label, Lettering.Caption with { Color = Palette.Washi }, Place.Fill(8, 4, 8, 4)));
        key.Add(new Button { Bound = _ => press() });
        return key;
    }

    static SceneObject Volume(string label, float x, float y, Action<int> set)
    {
        var knob = Kit.Piece("knob", "ui/slider-knob", Place.Anchored(0, 0.5f, 64, 64));
        // The value is set before Changed has a listener, so building the desk doesn't set a
        // volume.
        var slider = new Slider { Knob = knob, Value = GameConfig2.VOLUME_DEFAULT / 10f };
        // Turns the slider's value into whole tenths: 0.44 gives step 4. Halves go to the even
        // number, so 0.25 gives 2.
        slider.Changed += value => set((int)MathF.Round(value * 10));
        // x is the middle of the track: 190 puts it between 50 and 330.
        var track = Kit.Piece(label, "ui/slider-track", Place.Box(x - 140, y + 50, 280, 18), knob, Kit.Text("label", label, Lettering.Caption with { Color = Palette.Washi }, Place.Fill(0, -70, 0, 40)));
        track.Add(slider);
        return track;
    }
}
