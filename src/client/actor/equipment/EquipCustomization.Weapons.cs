using GameData;

namespace Game;

// Weapons hang in the hands in battle and on the back in town; the best of them glow.
public partial class EquipCustomization
{
    private const string city_suffix = "_city";

    /// <summary>The second one is for the other hand.</summary>
    private readonly List<SceneObject> m_goWeapons = [];
    private readonly int[] glows = new int[2];

    private int mWeaponId;

    /// <summary>How many of its attributes are as good as they can be, which makes it glow.</summary>
    public int EquipGogokNum { get; set; }

    /// <summary>The node where they hang.</summary>
    public string CurrentSlot { get; private set; } = "";

    public bool IsShowWeapon
    {
        get;
        set
        {
            if (value != field)
            {
                field = value;
                m_goWeapons.ForEach(weapon => weapon.SetActive(value));
                ShowEquipFX(true);
            }
        }
    } = true;

    public void ClearWeapons()
    {
        foreach (var weapon in m_goWeapons)
        {
            if (weapon)
            {
                weapon.SetActive(false);
                EngineObject.Destroy(weapon);
            }
        }
        m_goWeapons.Clear();
    }

    /// <summary>After a change between battle and town.</summary>
    public void CheckWeaponSlot(string slot)
    {
        if (GetWeaponSlotRealName(slot) is var resolved && CurrentSlot != resolved)
        {
            SetWeapon2Slot(resolved);
            CheckShowEquipFX(mWeaponId);
        }
    }

    /// <param name="changeSlot">false: back to where its row wants it</param>
    public void ChangeWeaponSlot(string slot_name, bool changeSlot) =>
        SetWeapon2Slot(GetWeaponSlotRealName(changeSlot ? slot_name : GetWeaponSlot(mWeaponId)));

    /// <summary>With an old scene all effects go.</summary>
    public void RefreshEquipFX() => CheckShowEquipFX(mWeaponId);

    public void ShowEquipFX(bool isShow)
    {
        var isVisible = isShow && IsShowWeapon && (Wearer is not { } wearer || ActorVisibleManager.Instance.IsShow(wearer.ID));
        foreach (var glow in glows)
        {
            FXManager.Instance.GetActorByID(glow)?.SceneObject.SetActive(isVisible);
        }
    }

    public void RemoveWeaponFX()
    {
        for (var i = 0; i < glows.Length; i++)
        {
            FXManager.Instance.DeleteFX(glows[i]);
            glows[i] = 0;
        }
    }

    private static string GetWeaponSlot(int equipId) =>
        GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(equipId) is { } row ? GameTables.Instance.Row<EquipBody>(row.model)?.slot ?? "" : "";

    private static string GetWeaponSlotRealName(string slot) =>
        slot.Length == 0 || EntityWorld.Instance.IsEntitySelfInBattle ? slot : slot + city_suffix;

    private void SetWeapon2Slot(string realSlot)
    {
        if (realSlot.Length == 0 || ActorTarget == null)
        {
            return;
        }
        CurrentSlot = realSlot;
        for (var i = 0; i < m_goWeapons.Count; i++)
        {
            Hang(m_goWeapons[i], i == 0 ? realSlot : realSlot + "2");
        }
    }

    private void LoadWeapons(int id, EquipBody body) => AssetManager.LoadAssetWithPool(body.templatePath, _ =>
        AssetManager.LoadAssetWithPool(body.templatePath2, _ =>
        {
            if (id != mWeaponId || ActorTarget == null || GetInstantiate(body.templatePath) is not { } weapon)
            {
                return;
            }
            ClearWeapons();
            m_goWeapons.Add(weapon);
            if (GetInstantiate(body.templatePath2) is { } second)
            {
                m_goWeapons.Add(second);
            }
            m_goWeapons.ForEach(each => each.SetActive(IsShowWeapon));
            SetWeapon2Slot(GetWeaponSlotRealName(body.slot));
            TellTarget();
            CheckShowEquipFX(id);
        }));

    private void CheckShowEquipFX(int equipCfgID)
    {
        RemoveWeaponFX();
        if (ActorTarget is { } actor)
        {
            glows[0] = PlayGlow(actor, EquipGlobal.GetEquipModelFXID(equipCfgID, EquipGogokNum));
            glows[1] = PlayGlow(actor, EquipGlobal.GetEquipModelFXID2(equipCfgID, EquipGogokNum));
        }
    }

    private int PlayGlow(Actor actor, int effect) => effect < 1
        ? 0
        : FXManager.Instance.PlayFX(effect, actor.Transform, Vector3.Zero, Quaternion.Identity, loadCallback: _ => ShowEquipFX(true));
}
