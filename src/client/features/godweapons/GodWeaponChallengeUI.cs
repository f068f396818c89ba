using GameData;

namespace Game;

/// <summary>Before a weapon's fight that is too hard yet: what one should wear for it, and how strong one should be.</summary>
public class GodWeaponChallengeUI : UIBase<GodWeaponChallengeUI>
{
    private const int TitleText = 530278;
    private const int TipText = 530279;
    private const int PowerText = 530280;
    private const string Missed = "ee0000";
    private const string Reached = "00c800";

    private Artifact weapon = null!;

    public void Open(Artifact data)
    {
        weapon = data;
        SetText("titleName", Words.Of(TitleText));
        SetText("txTips", Words.Of(TipText));
        var power = GameTables.Instance.Row<TuiJianZhuangBei>(data.id)?.recommendedPower ?? 0;
        SetText("txPower", TextColorMgr.GetColor(Words.Of(PowerText) + power, GodWeaponManager.CheckEquipLevelAndQuality(data.id) ? Reached : Missed, ""));
        var pieces = GodWeaponManager.GetRecommendEquipsData(data.id);
        var list = FindComponent<ListPool>("Grid");
        list.Create(pieces.Count, place => list.GetItemComponent<GodWeaponEquipItem>(place).SetItem(pieces[place].id, IsWorn(place, pieces[place])));
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnLeft", Close);
        On("BtnRight", () =>
        {
            Close();
            GodWeaponManager.ChallengeDungeon(weapon.battle, weapon.model);
        });
    }

    /// <summary>That, or something as good.</summary>
    private static bool IsWorn(int place, zZhuangBeiPeiZhiBiao piece) =>
        place < GodWeaponManager.EQUIP_TYPE.Length
        && EquipGlobal.GetEquipCfgDataByPos(GodWeaponManager.EQUIP_TYPE[place]) is { } worn
        && worn.quality >= piece.quality
        && worn.step >= piece.step;
}
