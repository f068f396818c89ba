using GameData;

namespace Game;

/// <summary>The tab of one operating activity.</summary>
public class OperateActivityTagItem : BaseUIBehaviour
{
    public void Show(int type, bool isNew)
    {
        if (GameTables.Instance.Row<HuoDongMuLu>(type) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("SelectIcon"), GameDataUtils.GetIcon(row.icon));
            ResourceManager.SetIconSprite(FindComponent<Image>("UnselectIcon"), $"{row.icon}2");
            SetText("SelectText", Words.Of(row.nameId));
            SetText("UnselectText", Words.Of(row.nameId));
        }
        SetNewState(isNew);
        UpdateTips(type);
    }

    public void SetNewState(bool isshow) => ShowPart("New", isshow);

    public void UpdateTips(int typeId) => ShowPart("Tips", OperateActivityManager.Instance.GetActivityRedTips(typeId));

    /// <summary>The page of a selected one is seen, so nothing is new there.</summary>
    public void SetSelected(bool isSelected)
    {
        ShowPart("Select", isSelected);
        ShowPart("Unselect", !isSelected);
        if (isSelected)
        {
            SetNewState(false);
        }
    }
}
