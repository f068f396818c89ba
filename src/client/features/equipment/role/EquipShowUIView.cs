namespace Game;

/// <summary>The player's role as it looks now, with its name, level and power. Drags turn it.</summary>
public class EquipShowUIView : UIBase<EquipShowUIView>
{
    protected override void AddListeners() => Listen(EventNames.OnGetRoleAttrChangedNty, RefreshBtm);

    protected override void UpdateDataUI() => RefreshBtm();

    private void RefreshBtm()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            SetText("TextName", self.Name);
            SetText("TextLevel", $"Lv.{self.Lv}");
            SetText("TextFightNum", self.Fighting.ToString());
        }
    }
}
