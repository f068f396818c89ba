using GameData;

namespace Game;

/// <summary>The fight for experience: what the waves have brought, the level that it makes, and the offer to double it for money.</summary>
public partial class CommonBattlePassUI
{
    private const int MultipleText = 530180;

    private long mGetExp;
    private int levelBefore;

    /// <param name="batch">the last wave, below 1 for none</param>
    /// <param name="exp">of all waves</param>
    /// <param name="beforeLevel">that the role came with</param>
    /// <param name="beforeExp">that it had on that level</param>
    public void UpdateExperienceCopyUI(int batch, long exp, int beforeLevel, long beforeExp)
    {
        (mGetExp, levelBefore) = (exp, beforeLevel);
        if (exp > 0 && DataReader<FJingYanFuBenPeiZhi>.Get("ExpCost")?.value.Split(';') is [var item, var count])
        {
            ResourceManager.SetSprite(FindComponent<Image>("CoinIcon"), GameDataUtils.GetItemLitterIcon(int.Parse(item)));
            FindComponent<Text>("txPrice").Content = "x" + count;
            FindTransform("Price").SceneObject.SetActive(true);
            BtnMultipleTextContent = Words.Of(MultipleText, DataReader<FJingYanFuBenPeiZhi>.Get("Exp")?.num ?? 1);
        }
        BtnTipTextContent = batch < 1 ? "" : Words.Of(WavesText, batch);
        ShowExperience(exp, GetNewLevel(beforeExp + exp, beforeLevel));
    }

    /// <summary>The level that so much experience leads to, from the beginning of another one on.</summary>
    internal static int GetNewLevel(long getExp, int curLevel)
    {
        while (DataReader<GenericAttribute>.Get(curLevel) is { } row)
        {
            if (row.personExp >= getExp)
            {
                return curLevel;
            }
            getExp -= row.personExp;
            curLevel++;
        }
        return curLevel - 1;
    }

    /// <summary>The player has paid.</summary>
    private void RefreshMultReward()
    {
        if (mGetExp > 0 && SceneObject.ActiveInHierarchy)
        {
            BtnMultipleVisibility = false;
            FindTransform("Price").SceneObject.SetActive(false);
            ShowExperience(mGetExp * 2, EntityWorld.Instance.EntSelf?.Lv ?? levelBefore);
        }
    }

    private void ShowExperience(long exp, int level)
    {
        ShowCurrencies([new Gain(Experience, exp)]);
        FindTransform("MultExpRewards").SceneObject.SetActive(true);
        FindComponent<Text>("txOldLevel").Content = "Lv." + levelBefore;
        FindComponent<Text>("txNewLevel").Content = "Lv." + level;
    }
}
