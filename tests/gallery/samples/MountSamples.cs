/*
 * Opens the riding views with four mounts, their skills and, where asked for, a soul. Fill puts
 * bag, mounts and skills straight into the client's managers. Open calls it, opens the main view
 * and returns its view model, on which an opener sets a flag to turn to a page. OpenSoul sends the
 * soul's figures through the practice server before doing the same.
 */
using Game;
using GameData;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class MountSamples : ISamples
{
    /// <summary>
    /// The kinds are also the hundreds of the rows in ZuoQiDengJie, so they can't be renumbered
    /// freely: see Info.
    /// </summary>
    private const int Camel = 1;
    private const int Hare = 2;
    private const int Stag = 3;
    private const int Carp = 4;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["RideUI"] = static () => Open(),
        ["RideUI.Grades"] = static () => Open().FnBtnUpgrade = true,
        ["RideUI.Breaking"] = static () => Open().FnBtnBreak = true,
        ["RideUI.Skills"] = static () => Open().SubBtnSkill = true,
        ["RideSkillLearnUI"] = static () =>
        {
            // The main view with its skill page comes first, and the dialog is opened over it.
            Open().SubBtnSkill = true;
            RideSkillLearnUIView.Open(1);
        },
        ["RideUI.Soul"] = static () => OpenSoul(27, 7),
        ["RideUI.SoulStage"] = static () => OpenSoul(5, 0),
        ["RideSoulSelectUI"] = static () =>
        {
            OpenSoul(27, 7);
            RideSoulUIView.Open(3);
        },
        ["SoulBallItemTipUI"] = static () =>
        {
            OpenSoul(27, 7);
            UIManagerControl.Instance.OpenUI("SoulBallItemTipUI");
        },
        ["RideUI.Bag"] = static () => Open().SubBtnBag = true,
        ["RideObtainUI"] = static () => RideObtainUIView.Open(401, false, false),
        ["RideBookUI"] = static () =>
        {
            Fill();
            UIManagerControl.Instance.OpenUI("RideBookUI");
        },
        ["RideSelectUI"] = static () =>
        {
            Fill();
            RideSelectUIView.Open(RideManager.Instance.GetMountInfosInBag(), static _ => { });
        },
        ["RideInheritUI"] = static () =>
        {
            Fill();
            // 301 is the stag at grade 1, the same row that Info(Stag, 1, 18) looks up below.
            RideUIViewModel.RideCfgID = 301;
            UIManagerControl.Instance.OpenUI("RideInheritUI");
            RideInheritUIView.Instance!.Choose(Info(Stag, 1, 18), Info(Camel, 7, 34, 12, 45));
        },
    };

    private static RideUIViewModel Open()
    {
        Fill();
        // The field is static and the sample for inheriting leaves 301 in it, so it is set back
        // before the view opens.
        RideUIViewModel.RideCfgID = 0;
        LinkNavigationManager.OpenRideUI(0);
        // Turns the soul page off for callers that want another one; OpenSoul turns it on again
        // after this returns.
        RideUIViewModel.Instance!.BtnSoul = false;
        return RideUIViewModel.Instance!;
    }

    /// <param name="exp">parts of ten that its level has</param>
    private static void OpenSoul(int level, int exp)
    {
        // A level above 5 stands for a grown soul with four slots, a lower one for a soul with a
        // single slot. Experience comes in tenths of 50, so 7 gives 35.
        var info = new MountSoulInfoRes
        {
            lv = level,
            advanced = level > 5 ? 4 : 0,
            advancedLv = level > 5 ? 31 : 5,
            curExperience = exp * 5,
            curMaxExperience = 50,
            slotNum = level > 5 ? 4 : 1,
            totalAtk = 41,
            totalHp = 236,
            lvAttr = new MountSoulAttrInfo { curAddAtk = 22, curAddHp = 126, nextAddAtk = 23, nextAddHp = 131 },
            advancedAttr = new MountSoulAttrInfo { curAddAtk = 7, curAddHp = 40, nextAddAtk = 9, nextAddHp = 49 },
        };
        // Two of the four slots are filled, with camel and carp; a young soul's slot stays empty.
        if (level > 5)
        {
            info.slotAttr.AddRange([new MountSoulSlotInfo { slot = 1, mountId = Camel, atk = 7, hp = 41 }, new MountSoulSlotInfo { slot = 2, mountId = Carp, atk = 5, hp = 29 }]);
        }
        // Told before the view opens, while Open below still has the bag and mounts to fill.
        Samples.Server.Do(server => server.Players[0].Tell(info));
        Open().BtnSoul = true;
    }

    private static void Fill()
    {
        // Must come first: the loop over the riding skills reads the bag that this fills.
        ItemsSamples.Fill();
        foreach (var mount in new[] { Info(Camel, 7, 34, 12, 45), Info(Hare, 3, 20), Info(Stag, 1, 18), Info(Carp, 5, 26) })
        {
            RideManager.Instance.AddOrUpdateMountInfo(mount);
        }
        RideManager.Instance.activationMountId = Camel;
        var places = new MountOwnSkill { mountId = Camel };
        foreach (var book in BackpackManager.Instance.AllGoods[GoodsTab.RideSkill])
        {
            // The skill takes the id of the book in the bag, and its quality is the last digit of
            // the item's number: 46223 gives 3.
            RideManager.Instance.AddOrUpdateMountSkill(new MountSkill { uuid = book.GetLongId(), skillId = book.GetItemId(), quality = book.GetItemId() % 10, lv = 2 });
            // Only this book is set into a slot of the camel; the other skills are known but not
            // placed.
            if (book.GetItemId() == 46223)
            {
                places.skillSlot.Add(new MountOwnSkill.SkillSlot { uuid = book.GetLongId() });
            }
        }
        // Handed over after the loop, when the slots are complete.
        RideManager.Instance.AddOrUpdateMountOwnSkill(places);
    }

    private static MountInfo Info(int kind, int grade, int level, int attack = 0, int health = 0)
    {
        // Row numbers are kind times 100 plus grade, so a camel of grade 7 is row 107. Kind and
        // grade must have a row, as the result is used unchecked.
        var row = DataReader<ZuoQiDengJie>.Get(kind * 100 + grade)!;
        return new MountInfo { mountId = kind, cfgId = row.id, modelId = row.model, star = grade, lv = level, exp = 120, atk = attack, hp = health };
    }
}
