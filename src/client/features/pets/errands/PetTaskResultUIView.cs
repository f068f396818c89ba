using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>How an errand ended: the pet before its foe, the word for it, and a chest with the reward. It goes on by itself.</summary>
public class PetTaskResultUIView : UIBase<PetTaskResultUIView>
{
    private const int SkillTalent = 1;
    private const int ResultDepth = 3001;
    private const float BoxSize = 0.65f;
    private const float BoxHeight = -50;

    // Milliseconds.
    private const uint Look = 1000;
    private const uint Result = 1200;

    private static readonly int[] Success = [1801, 1802];
    private static readonly int[] Failure = [1851, 1852];

    private readonly List<int> words = [];
    private PetTaskResultModel m_preview01;
    private PetTaskResultModel m_preview02;
    private uint timer;
    private GetPetTaskRewardRes? shown;

    /// <summary>Those whose part of the story isn't over.</summary>
    private int acting;

    public static void ShowPetTaskResultUI(GetPetTaskRewardRes down)
    {
        if (down.task is { choosePets: [var pet, ..] } && UIManagerControl.Instance.OpenUI("PetTaskResultUI", UINodesManager.MiddleUIRoot) is PetTaskResultUIView view)
        {
            view.Begin(down, pet);
        }
        else
        {
            ShowRewards(down);
            PetTaskManager.Instance.CheckTaskIsAchieve(false);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_preview01 = FindComponent<PetTaskResultModel>("Preview01");
        m_preview02 = FindComponent<PetTaskResultModel>("Preview02");
    }

    protected override void OnDisable()
    {
        TimerHeap.DelTimer(timer);
        RemoveSpine();
        shown = null;
        base.OnDisable();
    }

    private static void ShowRewards(GetPetTaskRewardRes down) =>
        down.rewards.ForEach(static gift => Toast.Show($"{GameDataUtils.GetItemName(gift.cfgId)}x{gift.count}"));

    /// <summary>The model of a foe, by its place in the settings.</summary>
    private static int ModelOf(int monster)
    {
        var (monsters, models) = (ValuesOf("monster"), ValuesOf("model"));
        return models.ElementAtOrDefault(monsters.IndexOf(monster));

        static List<int> ValuesOf(string name) =>
            GameTables.Instance.Row<ChongWuRenWuPeiZhi>(name)?.value.ConvertAll(static text => int.Parse(GameDataUtils.SplitString4Dot0(text), CultureInfo.InvariantCulture)) ?? [];
    }

    private void Begin(GetPetTaskRewardRes down, int pet)
    {
        shown = down;
        var foe = ModelOf(down.task.monsterId.FirstOrDefault());
        var own = PetManager.Instance.GetPetInfoById(pet);
        var model = PetManagerBase.GetPlayerPetModel(pet, own?.star ?? 1, (own?.holeNum ?? 0) / PetGrowth.SlotsOfStar);
        m_preview01.SetModelWithAction(model, "idle");
        m_preview02.SetModelWithAction(foe, "idle");
        After(Look, () =>
        {
            acting = down.success ? 2 : 1;
            m_preview01.SetModelWithSkill(model, PetManager.GetPetSkill(pet, SkillTalent), () => EndPart(down));
            if (down.success)
            {
                After(Look, () => m_preview02.SetModelWithAction(foe, "die", () =>
                {
                    m_preview02.ShowModel(false);
                    EndPart(down);
                }));
            }
        });
    }

    private void EndPart(GetPetTaskRewardRes down)
    {
        acting--;
        if (acting == 0)
        {
            ShowResult(down);
        }
    }

    private void ShowResult(GetPetTaskRewardRes down)
    {
        m_preview01.ShowModel(false);
        m_preview02.ShowModel(false);
        words.AddRange((down.success ? Success : Failure).Select(effect => FXSpineManager.Instance.PlaySpine(effect, FindTransform("SpineRoot"), prefabName, ResultDepth)));
        After(Result, () =>
        {
            RemoveSpine();
            FXSpineManager.Instance.ShowBoxSpine1(() => EndWith(down), BoxSize, 0, BoxHeight);
        });
    }

    private void EndWith(GetPetTaskRewardRes down)
    {
        ShowRewards(down);
        if (shown == down)
        {
            After(Look, () =>
            {
                Close();
                PetTaskManager.Instance.CheckTaskIsAchieve(false);
            });
        }
    }

    /// <summary>They stay until somebody ends them.</summary>
    private void RemoveSpine()
    {
        words.ForEach(static effect => FXSpineManager.Instance.DeleteSpine(effect, false));
        words.Clear();
    }

    private void After(uint time, Action then)
    {
        TimerHeap.DelTimer(timer);
        timer = TimerHeap.AddTimer(time, 0, then);
    }
}
