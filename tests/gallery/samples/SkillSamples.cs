using Game;
using GameData;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class SkillSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["SkillUI"] = static () =>
        {
            Learn();
            LinkNavigationManager.OpenSkillUI(null);
        },
        ["SkillRuneUI"] = static () =>
        {
            Learn();
            FindRunes();
            UIManagerControl.Instance.OpenUI("SkillRuneUI");
        },
        ["RoleTalentUI"] = static () =>
        {
            SomeTalents();
            UIManagerControl.Instance.OpenUI("RoleTalentUI");
        },
        ["SkillDetailUI"] = static () => ((SkillDetailUI)UIManagerControl.Instance.OpenUI("SkillDetailUI")!).SetData(4114),
        ["GodWeaponUI"] = static () =>
        {
            OwnWeapons();
            LinkNavigationManager.OpenGodWeaponUI(0);
        },
        ["GodWeaponUI.One"] = static () =>
        {
            OwnWeapons();
            LinkNavigationManager.OpenGodWeaponUI(1);
        },
        ["GetGodWeaponUI"] = static () => ((GetGodWeaponUI)UIManagerControl.Instance.OpenUI("GetGodWeaponUI")!).SetData(1, static () => { }),
        ["GodWeaponChallengeUI"] = static () => ((GodWeaponChallengeUI)UIManagerControl.Instance.OpenUI("GodWeaponChallengeUI")!).Open(DataReader<Artifact>.Get(2)!),
    };

    internal static void Learn()
    {
        var manager = SkillUIManager.Instance;
        EntityWorld.Instance.EntSelf!.SkillPoint = 24;
        foreach (var row in SkillUIManager.GetSkillUnlockCfgData().Take(5))
        {
            manager.SkillTrainDic[row.skillId] = new SkillTrainInfo { number = row.sortNum, skillId = row.skillId, skillLv = 9 - row.sortNum };
        }
        for (var notch = 1; notch <= 3; notch++)
        {
            manager.SkillNotchDic[notch] = new SkillNotchInfo { skillId = SkillUIManager.GetSkillUnlockCfgData()[notch - 1].skillId };
        }
    }

    private static void FindRunes()
    {
        foreach (var stones in DataReader<Runes_basic>.DataList.Where(row => SkillUIManager.Instance.CheckSkillIsUnLock(row.skillId)).GroupBy(row => row.skillId))
        {
            SkillRuneManager.Instance.SkillRuneInfoDic[stones.Key] = new RunedStoneInfo
            {
                skillId = stones.Key,
                embedGroupId = 2,
                runedStones = { stones.Take(3).Select(row => new RunedStone { cfgId = row.id, lv = 5 - row.runesGroup, groupId = row.runesGroup }) },
            };
        }
    }

    private static void SomeTalents()
    {
        var known = RoleTalentManager.Instance.RoleTalentInfos;
        known.Clear();
        known.AddRange(RoleTalentManager.ZoneToTalent.SelectMany(static zone => zone).Take(4).Select(static (id, place) => new RoleTalentInfo { cfgId = id, lv = 1 + (place % 2) }));
    }

    private static void OwnWeapons()
    {
        var weapons = GodWeaponManager.Instance;
        weapons.WeaponList.Clear();
        weapons.WeaponDict.Clear();
        weapons.WeaponList.AddRange(DataReader<Artifact>.DataList.Select(row => new HolyWeaponInfo { Id = row.id, Type = row.type, State = row.id < 3 ? 2 : row.id == 3 ? 3 : row.id < 6 ? 1 : 0 }));
        foreach (var type in weapons.WeaponList.GroupBy(weapon => weapon.Type))
        {
            weapons.WeaponDict[type.Key] = [.. type];
        }
    }
}
