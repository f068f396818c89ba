using GameData;
using Package;

namespace Game;

/// <summary>Who meets whom. It lies over the loading screen, which closes it.</summary>
public class PVPVSUI : UIBase<PVPVSUI>
{
    private const int PowerText = 530182;
    private const int ScoreText = 530186;
    private const string Left = nameof(Left);
    private const string Right = nameof(Right);

    private const int PetPlaces = 3;

    private static PVPManager Manager => PVPManager.Instance;

    public void EnterPVP() => UIManagerControl.Instance.UnLoadUIPrefab("PVPVSUI");

    protected override void AddListeners() => Listen<int, int>(SceneManagerEvent.UnloadScene, (_, _) =>
    {
        FindTransform("Leftbg").GetComponent<ModelPicture>()?.Freeze();
        FindTransform("Rightbg").GetComponent<ModelPicture>()?.Freeze();
    });

    protected override void UpdateDataUI()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            Show(Left, self.Name, self.Lv, self.ServerID, self.CityBaseAttrs.Fighting, Manager.PVPData?.score ?? 0, self.ExteriorUnit);
            ShowPets(Left, FindOwnPets());
        }
        if (Manager.MatchData is { } other)
        {
            Show(Right, other.name, other.lv, other.game_id, other.fighting, other.score, GetLook((int)other.career, other.lv));
            ShowPets(Right, other.petInfos.Select(static (pet, place) => (place, pet.typeId)));
        }
    }

    /// <summary>Each fight has a new one.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        EnterPVP();
    }

    private void Show(string side, string name, int level, int server, long power, int score, ExteriorArithmeticUnit look)
    {
        FindComponent<DressedModel>(side + "bg").Show(look);
        SetText(side + "Name", $"{name} Lv.{level}");
        SetText(side + "ServerName", LoginManager.Instance.GetServerInfoNameByID(server > 0 ? server : LoginManager.Instance.CurrentServerInfo?.serverId ?? 0, true));
        SetText(side + "fighting", Words.Of(PowerText, power));
        SetText(side + "IntegralValue", $"{Words.Of(ScoreText)}<color=#ffeb4b>{score}</color>");
        ResourceManager.SetIconSprite(FindComponent<Image>(side + "IntegralIcon"), Manager.GetIntegralByScore(score, true));
    }

    /// <param name="pets">their places from 0, and their kinds</param>
    private void ShowPets(string side, IEnumerable<(int Place, int Kind)> pets)
    {
        foreach (var (place, kind) in pets.Where(static pet => pet.Place < PetPlaces))
        {
            if (GameTables.Instance.Row<GameData.Pet>(kind) is { } row)
            {
                var slot = FindTransform($"{side}Pet{place + 1}");
                ResourceManager.SetSprite(slot.Find("Icon")!.GetComponent<Image>()!, PetManagerBase.GetSelfPetIcon(row));
                ResourceManager.SetIconSprite(slot.Find("Type")!.GetComponent<Image>()!, "fight_pet_biaoshi" + row.function);
                slot.SceneObject.SetActive(true);
            }
        }
    }

    private static IEnumerable<(int Place, int Kind)> FindOwnPets()
    {
        var pets = PetManager.Instance;
        return pets.Formation.Find(group => group.formationId == pets.CurrentFormationID)?.petFormationArr?.Int64Array
            .Select(place => (place.index, pets.GetPetInfo(place.value)?.petId ?? 0)) ?? [];
    }

    /// <summary>What somebody of a career wears at this level: the server says no more of him.</summary>
    private static ExteriorArithmeticUnit GetLook(int career, int level)
    {
        var clothes = DataReader<zZhuangBeiPeiZhiBiao>.DataList
            .Where(row => row.occupation == career && row.level <= level)
            .GroupBy(static row => row.position)
            .Select(static part => new WearEquipInfo { type = part.Key, id = part.MaxBy(static row => row.level)!.id });
        return ExteriorArithmeticUnit.Of(career, [.. clothes], [], null, 0, []);
    }
}
