/*
 * Opens the pet views: the main window and its pages, the dialogs over it, tasks and bonds. Fill
 * gives the client and the practice server the same four pets and the client two formations.
 * OpenWindow calls it and returns the window's view model, and OpenPet goes on to select the fox
 * and turn to a page. Tasks adds four tasks on top of Fill, while Pet, Task and Yoke build single
 * records from tables and fixed numbers.
 */
using Game;
using GameData;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class PetSamples : ISamples
{
    /// <summary>
    /// Serves as the pet's kind and also as its id, since Pet uses one number for both.
    /// </summary>
    private const int Fox = 5001;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["PetBasicUI"] = static () => OpenPet(static window => window.FnBtnLevel = true),
        ["PetBasicUI.Stars"] = static () => OpenPet(static window => window.FnBtnUpgrade = true),
        ["PetChooseUI"] = static () => OpenWindow(),
        ["PetFormationUI"] = static () => OpenWindow().SubPanelFormation = true,
        ["PetFetterUI"] = static () => OpenWindow().SubPanelCombination = true,
        ["PetEvoSkillUI"] = static () => OpenPet(static window => window.FnBtnSkillEvo = true),
        ["PetEvoTip"] = static () =>
        {
            // The page for skills must be open already: GetUIIfExist doesn't create it, and its
            // result is used unchecked.
            OpenPet(static window => window.FnBtnSkillEvo = true);
            (UIManagerControl.Instance.GetUIIfExist("PetEvoSkillUI") as PetEvo)!.OnDownTip(50102);
        },
        ["PetEvoNaturalUI"] = static () => OpenPet(static window =>
        {
            // The page for skills is turned to first, and the natural evolution panel is then set
            // on top of it.
            window.FnBtnSkillEvo = true;
            window.SubPanelNaturalEvo = true;
        }),
        ["PanelWaken"] = static () => OpenPet(static window => window.FnBtnWaken = true),
        ["UpgradePreviewUI"] = static () =>
        {
            OpenPet(static window => window.FnBtnUpgrade = true);
            UpgradePreviewUIView.OpenUpgradePreviewUI(UpgradePreviewUIView.PreviewType.Waken);
        },
        ["UpgradeFragmentExchangeUI"] = static () =>
        {
            OpenPet(static window => window.FnBtnUpgrade = true);
            PetBasicUIViewModel.Instance.OnBtnFragmentExchange();
        },
        ["ExchangeBoxUI"] = static () => ExchangeBoxUI.OpenExchangeBoxUI(51011, 51010, 5, 5),
        ["PetSelectUI"] = static () =>
        {
            Fill();
            ((PetSelectUI)UIManagerControl.Instance.OpenUI("PetSelectUI")!).RefreshUIIsInstance(1);
        },
        ["PetObtainUI"] = static () => PetManager.Instance.JustObtainPetNty(new PetManager.ObtainPet(5004, 1), null),
        ["UpgradeUI"] = static () =>
        {
            // Two records of the same pet, at 2 and at 3 stars, stand for before and after.
            Fill();
            UpgradeUIView.Open(Pet(Fox, 2, 20), Pet(Fox, 3, 20), [new("攻击", "8", "13"), new("防御", "1", "1"), new("生命", "100", "130")]);
        },
        ["PetWakenUI"] = static () =>
        {
            Fill();
            PetWakenUI.OpenPetWakenUI(5002, 3);
        },
        ["PetTaskUI"] = static () =>
        {
            Tasks();
            LinkNavigationManager.OpenPetTaskUI();
        },
        ["PetTaskFormationUI"] = static () =>
        {
            Tasks();
            // The view has to be open before the formation is sent, as the call goes through its
            // Instance.
            PetTaskFormationUIView.Open(Task(1, 3, 0));
            PetTaskFormationUIView.Instance!.SendPetFormation([5001, 5002]);
        },
        ["PetTaskResultUI"] = static () =>
        {
            Fill();
            // This task is made only for the result and never handed to PetTaskManager; the fox is
            // added as the pet that was sent.
            var task = Task(9, 3, 0);
            task.choosePets.Add(Fox);
            PetTaskResultUIView.ShowPetTaskResultUI(new GetPetTaskRewardRes { task = task, success = true });
        },
        ["YokeUI"] = static () =>
        {
            Fill();
            // Cleared so that opening again gives six entries and not twelve.
            YokeManager.Instance.YokeInfoList.Clear();
            // Pairs two states of one bond. Over the six entries the first level runs 3, 2, 1, 0,
            // 0, 0 and the second from 4 down to -1.
            YokeManager.Instance.YokeInfoList.AddRange(Enumerable.Range(0, 6).Select(static i => new YokeManager.MyYokeInfo(Yoke(i, Math.Max(0, 3 - i)), Yoke(i, 4 - i))));
            UIManagerControl.Instance.OpenUI("YokeUI");
        },
        ["YokeLevelupUI"] = static () => YokeLevelupUI.Open([Yoke(0, 1)]),
    };

    private static PetBasicUIViewModel OpenWindow()
    {
        Fill();
        UIManagerControl.Instance.OpenUI("PetBasicUI");
        // Clears flags left by an earlier sample, so that only the page the caller sets next is
        // turned on.
        PetBasicUIViewModel.Instance!.ResetAll();
        return PetBasicUIViewModel.Instance;
    }

    private static void OpenPet(Action<PetBasicUIViewModel> open)
    {
        var window = OpenWindow();
        // The pet is selected and its panel switched on before `open` runs, because the pages it
        // turns to belong to a selected pet.
        window.ShowSelectedPetInfo(Fox, Fox);
        window.SubPanelPetInfo = true;
        open(window);
    }

    private static void Fill()
    {
        // The bag is filled first, as the pet pages deal in goods too.
        ItemsSamples.Fill();
        foreach (var pet in new[] { Pet(Fox, 6, 38, 14), Pet(5002, 4, 31), Pet(5005, 2, 22), Pet(5003, 3, 24) })
        {
            // Keyed by id, so filling again replaces the pet and doesn't add it twice.
            PetManager.Instance.MaplistPet[pet.id] = pet;
            // The server gets the same id, stars, level and holes as the client, so that requests
            // from the views meet the pets they name.
            Samples.Server.Do(server =>
            {
                var own = server.Players[0].Role.Own<OwnedPets>();
                own.All.RemoveAll(known => known.Pet == pet.petId); // the story's have other numbers
                own.All.Add(new OwnedPet { Id = pet.id, Pet = pet.petId, Star = pet.star, Level = pet.lv, Holes = pet.holeNum });
            });
        }
        // Cleared so that a second call doesn't add both groups again.
        PetManager.Instance.Formation.Clear();
        foreach (var (group, members) in new[] { (1, new long[] { Fox, 5002, 5005 }), (2, [5003]) })
        {
            var places = new Int64ArrayMsg();
            // Places count from 0, so in group 1 the fox has index 0 and 5005 has index 2; group 2
            // holds 5003 alone.
            places.Int64Array.AddRange(members.Select(static (pet, place) => new Int64IndexValue { index = place, value = pet }));
            PetManager.Instance.Formation.Add(new PetFormation { formationId = group, petFormationArr = places });
        }
    }

    private static PetInfo Pet(int kind, int star, int level, int holes = 0)
    {
        // The kind must have a row in the table, as name and model rest on it and the result isn't
        // checked.
        var row = DataReader<Pet>.Get(kind)!;
        var pet = new PetInfo
        {
            id = kind,
            petId = kind,
            modelId = row.model[0],
            name = "",
            lv = level,
            exp = 2400,
            star = star,
            holeNum = holes,
            publicBaseInfo = new PublicBaseInfo { simpleInfo = new SimpleBaseInfo { Fighting = star * level * 95 } },
        };
        // Zip pairs each talent with the stars it starts at, and those beyond the pet's stars drop
        // out: at 4 stars a talent starting at 4 is kept and one starting at 5 is not.
        pet.petTalents.AddRange(row.talent.Zip(row.talentStart).Where(talent => talent.Second <= star).Select(static talent => new PetTalent { talentId = talent.First, talentLv = 1 }));
        return pet;
    }

    private static void Tasks()
    {
        Fill();
        var tasks = new PetTaskInfoNty();
        tasks.tasks.AddRange([Task(1, 3, 0), Task(2, 6, 0), Task(3, 9, 0), Task(4, 12, 0)]);
        // The first task stands for all four: if it is known, they were added before, and adding
        // is skipped.
        if (PetTaskManager.Instance.GetPetTaskInfo(1) == null)
        {
            tasks.tasks.ForEach(PetTaskManager.Instance.AddPetTaskInfo);
        }
    }

    private static PetTaskInfo Task(long id, int row, int until)
    {
        // The id tells tasks apart in the manager, while the row decides the name. Task(2, 6, 0)
        // is task 2 with the name from row 6.
        var task = new PetTaskInfo { idx = id, taskId = row, taskName = DataReader<ChongWuRenWuPinZhi>.Get(row)!.name[0], times = until };
        task.monsterId.AddRange([31001, 33001]);
        task.petId.AddRange([Fox, 5005, 5006]);
        task.rewards.Add(new ItemBriefInfo { cfgId = 51006, count = 8 });
        return task;
    }

    private static YokeInfo Yoke(int index, int level)
    {
        // The caller's index counts from 0 and the record's from 1.
        var yoke = new YokeInfo { index = index + 1, lv = level, nameId = 727521 + index };
        // The items repeat after three bonds: index 4 gives 52002 and 52005, as index 1 does.
        yoke.itemId.AddRange([52001 + (index % 3), 52004 + (index % 3)]);
        yoke.firstType.AddRange([2, 2]);
        yoke.secondType.AddRange([4, 4]);
        // The first value is past its goal, 6 against 3, and the second short of it, 2 against 3.
        yoke.value.AddRange([new YokeValue { curValue = 6, dstValue = 3 }, new YokeValue { curValue = 2, dstValue = 3 }]);
        // Attributes grow with level plus one, so level 0 already gives 3 and 12, and level 3
        // gives 12 and 48.
        yoke.curAttr.AddRange([new YokeAttr { attrType = 201, attrValue = 3 * (level + 1) }, new YokeAttr { attrType = 301, attrValue = 12 * (level + 1) }]);
        // The second item counts as owned only above level 0.
        yoke.haveNum.AddRange([1, level > 0 ? 1 : 0]);
        return yoke;
    }
}
