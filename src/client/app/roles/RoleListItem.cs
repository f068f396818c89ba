/*
 * Shows one role as a row and reports clicks on it. Awake finds the row's parts, so it has to run
 * before SetData or OnBeSel. RoleListUI creates the row, gives it a handler and an index and then
 * the role; it also decides which row is selected, for a click here only passes CLICK_ROLE and the
 * index on.
 */
using Package;

namespace Game;

/// <summary>A row of the list of roles.</summary>
public class RoleListItem : Behaviour
{
    public const string UNUSE = "Unuse";
    public const string CLICK_ROLE = "ClickRole";

    private SceneObject mImgSel;
    private Image mImgProfession;
    private Text mTxName;
    private Text mTxLevel;

    /// <summary>Takes what happened and the row's place in the list.</summary>
    public Action<string, int> EventHandler { get; set; }

    public int RoleListItemIndex { get; set; }

    public RoleBriefInfo roleBriefInfo { get; private set; }

    public void SetData(RoleBriefInfo role)
    {
        // Null keeps the role and the texts that the row had.
        if (role == null)
        {
            return;
        }
        roleBriefInfo = role;
        ResourceManager.SetSprite(mImgProfession, UIUtils.GetRoleSmallIcon(role.typeId));
        mTxName.Content = $"{role.roleName} VIP{role.vipLv}";
        mTxLevel.Content = $"LV{role.lv}";
    }

    public void OnBeSel(bool bSel) => mImgSel.SetActive(bSel);

    /// <summary>Keeps the row for later.</summary>
    public void SetDisable()
    {
        SceneObject.Name = UNUSE;
        SceneObject.SetActive(false);
    }

    protected override void Awake()
    {
        var background = Transform.Find("Background")!;
        // Handler and index are read at the click, so they can be set after Awake; without a
        // handler the click does nothing.
        background.GetComponent<ButtonCustom>()!.onClickCustom = _ => EventHandler?.Invoke(CLICK_ROLE, RoleListItemIndex);
        mImgSel = background.Find("selImage")!.SceneObject;
        mImgProfession = background.Find("iconProfession")!.GetComponent<Image>()!;
        mTxName = background.Find("txName")!.GetComponent<Text>()!;
        mTxLevel = background.Find("txLevel")!.GetComponent<Text>()!;
    }
}
