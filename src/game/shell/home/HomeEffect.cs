namespace Zuvanta.Shell;

/// <summary>
/// The ground of the house, chosen by season and time of day once for each visit, with what moves behind and before the home screen.
/// </summary>
public sealed class HomeEffect : ControllerBase
{
    /// <summary>Dates of this year come again every year.</summary>
    const int EveryYear = 2000;

    readonly SceneObject?[] gameObjects = new SceneObject?[3];

    /// <summary>What stands for this visit; none until it has been chosen.</summary>
    public static HomeBGItem? info { get; set; }

    SceneObject?[] Effects => [gameObjects[(int)gid.Home_xxxx_efe_front], gameObjects[(int)gid.Home_xxxx_efe_back]];

    /// <summary>Whether an entry holds at a time.</summary>
    public static bool checkTime(HomeBGItem item, DateTime now)
    {
        if (item is { datetime_start: { } start, datetime_end: { } end } && (now < InYearOf(start, now) || now > InYearOf(end, now))) return false;
        if (item is { time_start: <= 0, time_end: <= 0 }) return true;
        return now >= now.Date.AddSeconds(item.time_start) && now <= now.Date.AddSeconds(item.time_end);
    }

    public SceneObject? go(gid id) => gameObjects[(int)id];

    /// <summary>Lets the effects come in with the home screen.</summary>
    public void show() => FadeEffects(1);

    /// <summary>Lets the effects go with the home screen.</summary>
    public void hide() => FadeEffects(0);

    public override void stop()
    {
        if (isDone() || m_mode == MODE_OUT) return;
        StopRoutines();
        setMode(MODE_OUT);
        if (Object.IsActive) Run(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
        else done();
    }

    protected override void OnStart() => Run(fadein());

    static DateTime InYearOf(DateTime date, DateTime now) => date.Year == EveryYear ? date.AddYears(now.Year - EveryYear) : date;

    Steps fadein()
    {
        setMode(MODE_IN);
        m_root!.ActiveSelf = false;
        yield return Patience.Until(static () => instance is not { userDataFromServer: null });
        yield return Wait.For(loadPrefabsAsync(Choose(instance?.userDataFromServer?.user_data), gameObjects));
        m_root.ActiveSelf = true;
        if (go(gid.screenBg_xxxxxxxx) != null)
            foreach (var other in Object.Parent!.Children)
                if (other != Object) other.ActiveSelf = false;
        if (SceneMenuButtonsController.instance is { } house)
        {
            // It snows before the girl, and not over the buttons.
            if (house.Panels?.Require("home")?.FindDeep("effectArea") is { } area) go(gid.Home_xxxx_efe_front)?.SetParent(area);
            if (house.lastPanel != "home") SetEffects(0);
        }
        setMode(MODE_MAIN);
    }

    /// <summary>Chooses the entry and names the templates for it; those it goes without are left out.</summary>
    static string?[] Choose(UserDataJSONFormatChild? data)
    {
        var now = UtcNow.ToLocalTime();
        info = data?.home_bg_tbl == null ? GroundOf(now.Month) : data.home_bg_tbl.FirstOrDefault(item => checkTime(item, now)) ?? new();
        return
        [
            info.home_bg_id.Length > 0 ? $"Home/homeBG/screenBg_{info.home_bg_id}" : null,
            info.front.Length > 0 ? $"Home_efe/Home_efe_front/Home_{info.front}_efe_front" : null,
            info.back.Length > 0 ? $"Home_efe/Home_efe_back/Home_{info.back}_efe_back" : null,
        ];
    }

    /// <summary>What a month looks like where the server doesn't say.</summary>
    static HomeBGItem GroundOf(int month)
    {
        var (id, front, back) = month switch
        {
            4 or 5 => ("60010004", "Spring", "Spring"),
            6 => ("60010003", "rain", "rain"),
            7 or 8 or 9 => ("60010001", "", "Summer"),
            10 or 11 => ("60010002", "Autumn", "Autumn"),
            _ => ("60010005", "winter", "winter"),
        };
        return new() { home_bg_id = id, front = front, back = back };
    }

    void SetEffects(float alpha)
    {
        foreach (var effect in Effects)
            if (effect != null) effect.GetOrAdd<Group>().Alpha = alpha;
    }

    void FadeEffects(float alpha)
    {
        if (!Object.IsActive || m_mode != MODE_MAIN) return;
        foreach (var effect in Effects)
            if (effect != null) Run(fadeAnimAsync(effect, -1, alpha, FADE_SECONDS));
    }

    public enum gid { screenBg_xxxxxxxx, Home_xxxx_efe_front, Home_xxxx_efe_back }
}
