using GameData;

namespace Game;

/// <summary>A row of a ranking. A press shows who it is.</summary>
public class RankingItem : BaseUIBehaviour
{
    private RankDataUnite m_RankData;

    public void UpdateItem(RankDataUnite data)
    {
        m_RankData = data;
        FindComponent<RankingRow>("Row").Show(data.ranking);
        var pet = GameTables.Instance.Row<Pet>((int)data.petId);
        ShowPart("Head", pet == null);
        ShowPart("petHead", pet != null);
        if (pet == null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("Headicon"), UIUtils.GetRoleSmallIcon(data.career));
        }
        else
        {
            ResourceManager.SetSprite(FindComponent<Image>("petHead"), PetManager.GetPetFrame01(data.petStar));
            ResourceManager.SetSprite(FindComponent<Image>("petIcon"), PetManagerBase.GetPlayerPetIcon2(pet, data.petStar));
        }
        SetText("Name", data.roleName);
        SetText("Levelvalue", data.num.ToString());
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("Row", () => FriendManager.Instance.SendFindBuddy(m_RankData.roleId));
    }
}
