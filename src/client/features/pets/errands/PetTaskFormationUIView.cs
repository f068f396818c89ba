using GameData;
using Package;

namespace Game;

/// <summary>Who goes on an errand, and how likely that ends well.</summary>
public class PetTaskFormationUIView : UIBase<PetTaskFormationUIView>
{
    private const int RateText = 530396;
    private const int HelpTitle = 513700;
    private const int Help = 513701;

    private readonly List<PTF_InfoItem> fitting = [];
    private readonly List<PTF_InfoItem> foes = [];
    private readonly List<PetFormationPet> places = [];
    private PetTaskInfo task;
    private List<int> m_petIds = [];

    public static void Open(PetTaskInfo task) => (UIManagerControl.Instance.OpenUI("PetTaskFormationUI") as PetTaskFormationUIView)?.RefreshUI(task);

    /// <param name="listPets">their ids</param>
    public void SendPetFormation(List<long> listPets)
    {
        m_petIds = [.. listPets.Select(PetManager.Instance.GetPetInfo).OfType<PetInfo>().Select(static pet => pet.petId)];
        for (var i = 0; i < places.Count; i++)
        {
            var pet = PetManager.Instance.GetPetInfoById(m_petIds.ElementAtOrDefault(i));
            places[i].SetItem(pet, pet == null ? null : DataReader<Pet>.Get(pet.petId), false);
        }
        fitting.ForEach(item => item.SetMatch(m_petIds));
        SetText("SuccessRate", Words.Of(RateText, CalSuccessRate()));
        Enable("ButtonBegin", m_petIds.Count > 0);
    }

    public bool IsRecommend(int petId) => task?.petId.Contains(petId) == true;

    /// <summary>Per cent. The server throws the dice.</summary>
    public int CalSuccessRate() => new PetErrands(GameTables.Instance).Chance(
        DataReader<ChongWuRenWuPinZhi>.Get(task.taskId)?.petquality ?? 0,
        m_petIds.Select(pet => (IsRecommend(pet), PetManager.Instance.GetPetUpgradeLevel(pet))));

    protected override void InitUI()
    {
        base.InitUI();
        for (var i = 1; i <= PetErrands.MostPets; i++)
        {
            foes.Add(Awaken(FindComponent<PTF_InfoItem>("Monster" + i)));
            fitting.Add(Awaken(FindComponent<PTF_InfoItem>("Pet" + i)));
            places.Add(FindComponent<PetFormationPet>("Place" + i));
            On("Place" + i, () => PetSelectUI.OpenView()?.RefreshUIIsPetTask(m_petIds));
        }
        On("ButtonBegin", () => PetTaskManager.Instance.SendPickUpPetTask(task.idx, m_petIds));
        On("BtnDesc", static () => SpecialInstanceDescUI.Open(UINodesManager.TopUIRoot, HelpTitle, Help));
    }

    private static PTF_InfoItem Awaken(PTF_InfoItem item)
    {
        item.AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
        return item;
    }

    private void RefreshUI(PetTaskInfo shown)
    {
        task = shown;
        SetText("TaskTitle", Words.Of(task.taskName));
        SetText("TaskTime", TimeConverter.GetTime(DataReader<ChongWuRenWuPinZhi>.Get(task.taskId)?.time ?? 0, TimeFormat.HHMM_Chinese_MNoZero));
        for (var i = 0; i < PetErrands.MostPets; i++)
        {
            foes[i].SetItemToMonster(task.monsterId.ElementAtOrDefault(i));
            fitting[i].SetItemToPet(task.petId.ElementAtOrDefault(i));
        }
        var gifts = FindComponent<ListPool>("Rewards");
        gifts.Create(task.rewards.Count, index => ItemShow.SetItem(gifts.Items[index]!, task.rewards[index].cfgId, task.rewards[index].count));
        SendPetFormation([]);
    }
}

/// <summary>Somebody who has to do with an errand.</summary>
public class PTF_InfoItem : BaseUIBehaviour
{
    private int m_petId;

    /// <param name="iconId">0 for nobody</param>
    public void SetItemToMonster(int iconId)
    {
        SceneObject.SetActive(iconId > 0);
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(iconId));
    }

    /// <param name="petId">0 for nobody</param>
    public void SetItemToPet(int petId)
    {
        m_petId = petId;
        SceneObject.SetActive(petId > 0);
        if (DataReader<Pet>.Get(petId) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), PetManagerBase.GetSelfPetIcon2(row));
        }
    }

    /// <summary>Marks a pet that goes.</summary>
    public void SetMatch(List<int> chosen) => ShowPart("ImageChoose", chosen.Contains(m_petId));
}
