using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class EquipmentSamples : ISamples
{
    private const int PlainSword = 401001;
    private const int FineSword = 401004;
    private const long Fine = 910001;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["EquipCompareTipUI"] = static () =>
        {
            OwnSwords();
            ItemTipUIViewModel.ShowEquipItem(FineSword, Fine);
        },
        ["EquipDetailedPopUI"] = static () =>
        {
            OwnSwords();
            EquipDetailedPopUI.Open(EquipLibType.ELT.Weapon, true);
        },
        ["ActorUI"] = static () =>
        {
            OwnSwords();
            UIManagerControl.Instance.OpenUI("ActorUI");
        },
        ["FightingUpUI"] = static () =>
        {
            FightingUpUI.Open(1200, 1543);
            DisplayAttrManager.Instance.AddFloatText([201, 301, 1308], [15, 120, 6]);
            DisplayItemManager.Instance.AddItemBubble([2, 20003], [500, 1]);
        },
        ["ExpFloatTipsUI"] = static () => ((ExpFloatTipsUI)UIManagerControl.Instance.OpenUI("ExpFloatTipsUI", UINodesManager.T2RootOfSpecial)!).ShowText("经验 +120", 2, 0.5f),
        ["PowerUpUI"] = static () => PowerUpUI.Open(1543, 1200),
        ["LevelUpUI"] = static () => LevelUpUIViewModel.ShowActorUpgrade(
            [new("等级", 9, 10), new("战斗力", 1200, 1543), new("攻击力", 240, 262), new("防御力", 18, 19), new("生命上限", 1800, 1900)]),
    };

    /// <summary>Some finer ones besides what the role wears.</summary>
    private static void OwnSwords()
    {
        var weapons = EquipmentManager.Instance.GetLib(EquipLibType.ELT.Weapon)!;
        if (weapons.equips.Count > 1)
        {
            return;
        }
        var worn = EquipmentManager.Instance.GetWorn(weapons)!;
        worn.excellentAttrs.Add(new ExcellentAttr { attrId = 1304, value = 6, color = 0.6f });
        weapons.lv = 7;
        for (var i = 0; i < 4; i++)
        {
            var piece = new EquipSimpleInfo { equipId = Fine - i, cfgId = FineSword - i, binding = i == 1 };
            piece.excellentAttrs.AddRange(
            [
                new ExcellentAttr { attrId = 201, value = 12, color = 1 },
                new ExcellentAttr { attrId = 1308, value = 95, color = 0.8f },
                new ExcellentAttr { attrId = 513, value = 6, color = 0.5f },
            ]);
            EquipmentManager.Instance.dicEquips[piece.equipId] = piece;
            weapons.equips.Add(piece);
        }
    }
}
