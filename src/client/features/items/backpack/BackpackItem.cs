/*
 * Copies the model of one cell into the widgets of its prefab. A new model and each message from
 * it lead to the same Show, which rewrites the cell; a click goes the other way, to the model's
 * OnClickItem.
 */
namespace Game;

/// <summary>
/// Shows a <see cref="BackpackObservableItem"/>, all of it at once: a binder for each part of a cell, two hundred times,
/// would cost more than the cells.
/// </summary>
public class BackpackItem : BindingBase
{
    public SceneObject ItemRootNull;
    public ItemCell cell;
    public Text ItemNumTL;
    public SceneObject ItemFlag;
    public SceneObject ImageBinding;
    public SceneObject Selected01;
    public SceneObject Selected02;
    public SceneObject Selected02Cm;
    public SceneObject RedPoint;

    /// <summary>
    /// Row is read at the click, so a cell that was given another model passes clicks to the new
    /// one, and without a model does nothing.
    /// </summary>
    public override void InitBinding() => GetComponent<ButtonCustom>()!.onClickCustom = _ => Row?.OnClickItem();

    public override void OnBindingMessage(ObservableMessage message) => Show();

    protected override void OnModelChanged() => Show();

    private BackpackObservableItem? Row => Model as BackpackObservableItem;

    private void Show()
    {
        if (Row is not { } row)
        {
            return;
        }
        // ItemRootNullOn and ItemFlag are plain properties that raise no message, so a later
        // change to them shows only with the next Show.
        ItemRootNull.SetActive(row.ItemRootNullOn);
        cell.SceneObject.SetActive(row.ItemRootOn);
        Selected01.SetActive(row.IsSelected01);
        Selected02.SetActive(row.IsSelected02ModeOn);
        Selected02Cm.SetActive(row.IsSelected02);
        RedPoint.SetActive(row.RedPointOn);
        // For an empty place the pictures and texts below keep their old values until a thing
        // fills it.
        if (row.ItemRootNullOn)
        {
            return;
        }
        ResourceManager.SetSprite(cell.frame, row.ItemFrame);
        ResourceManager.SetSprite(cell.icon, row.ItemIcon);
        cell.count.Content = row.ItemNum;
        cell.ShowStep(row.ItemStep);
        cell.ShowMarks(row.ExcellentCount);
        ItemNumTL.Content = row.ItemNumTL;
        ItemFlag.SetActive(row.ItemFlag);
        ImageBinding.SetActive(row.EquipIsBinding);
    }
}
