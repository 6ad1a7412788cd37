namespace Zuvanta.Rewards;

/// <summary>The look of the present box: labels of parcels before the girl who brings them.</summary>
public sealed class PresentFront
{
    public required SceneObject presentbox_panel { get; init; }

    /// <summary>Its rows are built by <see cref="PresentRow"/> when they come into sight.</summary>
    public required SceneObject List { get; init; }

    public required SceneObject text_onpresent { get; init; }

    public required Button main_button_return { get; init; }

    public required Button main_button_log { get; init; }

    public required Button main_button_receiveall { get; init; }

    public Action<SceneObject, int>? FillRow { get; set; }

    /// <param name="hasLog">Something has been taken that can be looked at.</param>
    /// <param name="isReload">Keeps the list where it is.</param>
    public void Show(List<PresentBoxController.Item> items, bool isLog, bool hasLog, bool isReload)
    {
        if (!isReload) List.Get<ScrollView>()!.Offset = default;
        List.Get<RowList>()!.Count = items.Count;
        text_onpresent.ActiveSelf = !isLog && items.Count == 0;
        main_button_log.Object.ActiveSelf = !isLog;
        main_button_log.Interactable = hasLog;
        main_button_receiveall.Object.ActiveSelf = main_button_receiveall.Interactable = !isLog && items.Exists(static item => item.CanBeTaken);
    }

    /// <summary>Brings the rows in sight up to date.</summary>
    public void Refresh(List<PresentBoxController.Item> items, bool isLog)
    {
        foreach (var (row, item) in RowsOf(items)) PresentRow.Refresh(row, item, isLog);
    }

    /// <summary>Lets the labels of what has been taken leave.</summary>
    public Steps TakeDown(List<PresentBoxController.Item> items) => PrizeRow.Leave([.. RowsOf(items).Where(static row => row.Item.IsTaken).Select(static row => row.Row)]);

    IEnumerable<(SceneObject Row, PresentBoxController.Item Item)> RowsOf(List<PresentBoxController.Item> items) =>
        List.Get<RowList>()!.Shown.Where(row => row.Number < items.Count).Select(row => (row.Row, items[row.Number]));
}
