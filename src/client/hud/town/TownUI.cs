using Foundation.Core;

namespace Game;

/// <summary>The main view while the role is in town.</summary>
public partial class TownUI : UIBase
{
    private Image headObj;

    protected override void OnEnable()
    {
        base.OnEnable();
        EventDispatcher.Broadcast(InputManager.EventNames.ForbiddenStick, false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(InputManager.EventNames.ForbiddenStick, true);
    }

    protected override void InitUI()
    {
        base.InitUI();
        headObj = FindComponent<Image>("HeadIcon");
    }

    protected override void UpdateDataUI()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        ResourceManager.SetSprite(headObj, UIUtils.GetRoleHeadIcon(self.TypeID));
        SetUITextContentIfExist(FindComponent<Text>("NameLab"), self.Name);
        SetUITextContentIfExist(FindComponent<Text>("LevelLab"), $"Lv{self.Lv}");
    }
}
