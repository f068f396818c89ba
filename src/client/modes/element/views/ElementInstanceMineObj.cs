using GameData;
using Package;

namespace Game;

/// <summary>A mine in the list: the pet that works there, what it has dug out, and how long it will go on.</summary>
public class ElementInstanceMineObj : BaseUIBehaviour
{
    private const int RateText = 530233;

    private string m_blockID = "";

    /// <summary>What the mine yields. A pet of its element brings more, the more stars it has.</summary>
    /// <param name="worker">0 for none</param>
    public static int RateOf(YKuangJingKu mine, long worker)
    {
        var pet = PetManager.Instance.GetPetInfo(worker);
        var isFit = pet != null && DataReader<Pet>.Get(pet.petId)?.element == mine.petType;
        return mine.itemAddTime[0] + (isFit ? mine.petStar.ElementAtOrDefault(pet!.star - 1) : 0);
    }

    public void SetUI(MineInfo mineInfo)
    {
        m_blockID = mineInfo.blockId;
        if (ElementInstanceManager.Instance.GetBlockInfo(m_blockID) is not { } block || DataReader<YKuangJingKu>.Get(block.incidentTypeId) is not { } mine)
        {
            return;
        }
        SetText("TextMineName", mine.holdName);
        SetText("TextProduceValue", $"{mineInfo.debrisInfos.FirstOrDefault()?.debrisNum ?? 0}");
        SetText("TextProduceNum", $"{RateOf(mine, mineInfo.petId)}{Words.Of(RateText)}");
        ResourceManager.SetSprite(FindComponent<Image>("ImageProduceIcon"), GameDataUtils.GetItemIcon(mine.item[0]));
        ResourceManager.SetSprite(FindComponent<Image>("ImageMine"), GameDataUtils.GetIcon(mine.icon));
        if (PetManager.Instance.GetPetInfo(mineInfo.petId) is { } pet)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImagePetIcon"), PetManagerBase.GetSelfPetIcon(DataReader<Pet>.Get(pet.petId)!));
        }
        Enable("BtnGet", mineInfo.debrisInfos.Count > 0);
        ShowTime();
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnGet", () => ElementInstanceManager.Instance.SendAcceptDebrisReq(m_blockID));
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, ShowTime);

    private void ShowTime() => SetText("TextMineTime", TimeConverter.ChangeSecsToString(ElementInstanceManager.Instance.GetTimeCal(m_blockID)));
}
