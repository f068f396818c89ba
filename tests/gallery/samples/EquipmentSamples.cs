using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class EquipmentSamples : ISamples
{
    private const int FineSword = 401004;
    private const int GreatSword = 401016;
    private const long Fine = 910001;
    private const long Great = 910100;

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
        ["EquipDetailedPopUI.Developed"] = static () =>
        {
            Develop(EquipDetailedUIState.EquipStrengthen);
            EquipDetailedPopUI.Open(EquipLibType.ELT.Weapon, true);
        },
        ["ActorUI"] = static () =>
        {
            OwnSwords();
            UIManagerControl.Instance.OpenUI("ActorUI");
        },
        ["EquipDetailedUI"] = static () => Develop(EquipDetailedUIState.EquipStrengthen),
        ["EquipDetailedUI.Gem"] = static () => Develop(EquipDetailedUIState.EquipGem),
        ["EquipDetailedUI.Wash"] = static () => Develop(EquipDetailedUIState.EquipWash),
        ["EquipDetailedUI.StarUp"] = static () => Develop(EquipDetailedUIState.EquipStarUp),
        ["EquipDetailedUI.Enchantment"] = static () => Develop(EquipDetailedUIState.EquipEnchantment),
        ["EquipDetailedUI.SuitForge"] = static () => Develop(EquipDetailedUIState.EquipSuitForge),
        ["EquipWashCheckUI"] = static () => EquipWashCheckUI.OpenView()!.RefreshUI(GreatSword),
        ["EquipEnchantMentUI"] = static () =>
        {
            ItemsSamples.Fill();
            EquipEnchantmentUI.Open(EquipLibType.ELT.Weapon, 0);
        },
        ["DialogoEnchantmentUI"] = static () =>
            (UIManagerControl.Instance.OpenUI("DialogoEnchantmentUI") as DialogEnchantmentUI)!.ShowLeftAndRight("原有：攻击力 +5", "新的：攻击力 +8", null, null, "留下原有", "换成新的"),
        ["EquipItemChangeUI"] = static () =>
        {
            var sword = new EquipSimpleInfo { equipId = 1, cfgId = GreatSword, star = 1 };
            sword.starToMaterial.Add(9);
            sword.excellentAttrs.AddRange([Rolled(201, 21, 1), Rolled(1308, 26, 0.8f)]);
            (UIManagerControl.Instance.OpenUI("EquipItemChangeUI") as EquipItemChangeUI)!.SetEquipItemData(sword, 100);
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

    /// <summary>A great sword with all that can be done to it.</summary>
    private static void Develop(EquipDetailedUIState page)
    {
        GemSamples.Inlay();
        var part = EquipmentManager.Instance.GetLib(EquipLibType.ELT.Weapon)!;
        var sword = new EquipSimpleInfo { equipId = Great, cfgId = GreatSword, star = 8, binding = true };
        sword.excellentAttrs.AddRange([Rolled(201, 21, 1), Rolled(1308, 26, 0.8f), Rolled(1304, 15, 0.6f), Rolled(513, 4, 0.5f)]);
        sword.starToMaterial.AddRange([8, 8, 9, 9, 10, 10, 10, 10]);
        sword.starAttrs.Add(Rolled(201, 14, 0));
        sword.enchantAttrs.Add(Rolled(25201, 5, 0));
        sword.refineData = new NoteData { attrId = 1310, value = 52, color = 0.9f, position = 2 };
        (part.lv, part.blessValue, part.wearingId) = (32, 58, Great);
        EquipmentManager.Instance.dicEquips[Great] = sword;
        part.equips.Add(sword);
        UIBaseHelp.AddCustomData("EquipDetailedUI", (page, EquipLibType.ELT.Weapon));
        UIManagerControl.Instance.OpenUI("EquipDetailedUI");
    }

    private static ExcellentAttr Rolled(int type, long value, float color) => new() { attrId = type, value = value, color = color };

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
            piece.enchantAttrs.Add(Rolled(25302, 30, 0));
            EquipmentManager.Instance.dicEquips[piece.equipId] = piece;
            weapons.equips.Add(piece);
        }
    }
}
