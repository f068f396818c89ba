using Game;
using GameData;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class MountSamples : ISamples
{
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
            Open().SubBtnSkill = true;
            RideSkillLearnUIView.Open(1);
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
            RideUIViewModel.RideCfgID = 301;
            UIManagerControl.Instance.OpenUI("RideInheritUI");
            RideInheritUIView.Instance!.Choose(Info(Stag, 1, 18), Info(Camel, 7, 34, 12, 45));
        },
    };

    private static RideUIViewModel Open()
    {
        Fill();
        RideUIViewModel.RideCfgID = 0;
        LinkNavigationManager.OpenRideUI(0);
        return RideUIViewModel.Instance!;
    }

    private static void Fill()
    {
        ItemsSamples.Fill();
        foreach (var mount in new[] { Info(Camel, 7, 34, 12, 45), Info(Hare, 3, 20), Info(Stag, 1, 18), Info(Carp, 5, 26) })
        {
            RideManager.Instance.AddOrUpdateMountInfo(mount);
        }
        RideManager.Instance.activationMountId = Camel;
        var places = new MountOwnSkill { mountId = Camel };
        foreach (var book in BackpackManager.Instance.AllGoods[GoodsTab.RideSkill])
        {
            RideManager.Instance.AddOrUpdateMountSkill(new MountSkill { uuid = book.GetLongId(), skillId = book.GetItemId(), quality = book.GetItemId() % 10, lv = 2 });
            if (book.GetItemId() == 46223)
            {
                places.skillSlot.Add(new MountOwnSkill.SkillSlot { uuid = book.GetLongId() });
            }
        }
        RideManager.Instance.AddOrUpdateMountOwnSkill(places);
    }

    private static MountInfo Info(int kind, int grade, int level, int attack = 0, int health = 0)
    {
        var row = DataReader<ZuoQiDengJie>.Get(kind * 100 + grade)!;
        return new MountInfo { mountId = kind, cfgId = row.id, modelId = row.model, star = grade, lv = level, exp = 120, atk = attack, hp = health };
    }
}
