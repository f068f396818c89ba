using System.Globalization;
using GameData;

namespace Game;

/// <summary>
/// What is said while a fight goes on: words over a monster, or a tip. Rows of a table name the occasion, the words and how
/// likely they are.
/// </summary>
public class BattleDialogManager : BaseSubSystemManager
{
    private const int Bubble = 2;
    private const int Tip = 3;

    /// <summary>In every instance.</summary>
    private const int Everywhere = 0;

    private const int Certain = 10000;

    /// <summary>Seconds.</summary>
    private const float TipTime = 2;

    /// <summary>Milliseconds until the player is told of a new wave.</summary>
    private const int WaveTipDelay = 2000;

    /// <summary>The rows of the running instance by their occasion and whom it is about, in the order of their ids.</summary>
    private readonly Dictionary<(int Type, int Key), List<JuQingZhiYinBuZou>> rows = [];

    /// <summary>How often each row has had its occasion in this scene.</summary>
    private readonly Dictionary<int, int> counts = [];

    private readonly MonsterBubbles bubbles = new();
    private float lastTime;

    public static BattleDialogManager Instance { get; } = new();

    /// <summary>The last one that was announced.</summary>
    public int wave { get; private set; }

    public override void Release()
    {
    }

    protected override void AddListener()
    {
        Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
        Listen<int, EntityMonster?, string>(EventNames.BattleDialogTrigger, OnDialogTrigger);
        Listen<float>(EventNames.BattleDialogInstanceEscapeTime, OnInstanceEscapeTime);
    }

    private static bool IsAboutMonster(int type) => type < BattleDialogType.Time;

    private static string Argument(JuQingZhiYinBuZou row, int index) => GameDataUtils.SplitString4Dot0(row.args.ElementAtOrDefault(index) ?? "");

    private static bool ReadNumber(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    private void LoadSceneEnd(int sceneId)
    {
        rows.Clear();
        counts.Clear();
        bubbles.Clear();
        lastTime = 0;
        wave = 0;
        if (InstanceManager.CurrentInstanceDataID is > 0 and var instance)
        {
            foreach (var row in DataReader<JuQingZhiYinBuZou>.DataList)
            {
                if (row.off != 0 && (row.counterpart.Contains(instance) || row.counterpart.Contains(Everywhere)))
                {
                    AddRow(row);
                }
            }
            rows.Values.ToList().ForEach(static list => list.Sort(static (a, b) => a.id.CompareTo(b.id)));
        }
    }

    private void AddRow(JuQingZhiYinBuZou row)
    {
        var key = 0f;
        if (IsAboutMonster(row.triggerType) && !ReadNumber(Argument(row, 0), out key))
        {
            Log.Error($"The dialog {row.id} names no monster");
            return;
        }
        if (!rows.TryGetValue((row.triggerType, (int)key), out var list))
        {
            rows[(row.triggerType, (int)key)] = list = [];
        }
        list.Add(row);
    }

    private void OnInstanceEscapeTime(float time)
    {
        if (time - lastTime > 1)
        {
            lastTime = time;
            OnDialogTrigger(BattleDialogType.Time, null, ((int)time).ToString());
        }
    }

    private void OnDialogTrigger(int type, EntityMonster? monster, string arg)
    {
        if (type == BattleDialogType.Wave && InstanceManager.CurrentInstanceData is { waveShow: > 0 and var text })
        {
            wave = int.Parse(arg);
            AnnounceWave(Words.Of(text, arg));
        }
        var key = IsAboutMonster(type) ? monster?.TypeID ?? 0 : 0;
        foreach (var row in rows.GetValueOrDefault((type, key)) ?? [])
        {
            if (IsTriggerSuccess(type, row, arg) && Count(row) && Random.Shared.Next(Certain) < row.probability)
            {
                Show(row);
            }
        }
    }

    /// <summary>A boss who makes his entrance meanwhile announces himself.</summary>
    private static void AnnounceWave(string text) => InstanceManager.After(WaveTipDelay, () =>
    {
        if (!UIManagerControl.Instance.IsFakeHideAllUI)
        {
            UIManagerControl.Instance.ShowBattleToastText(text, TipTime);
        }
    });

    /// <summary>Also an occasion that is then let pass counts.</summary>
    private bool Count(JuQingZhiYinBuZou row)
    {
        var count = counts.GetValueOrDefault(row.id);
        counts[row.id] = Math.Min(count + 1, row.amount);
        return count < row.amount;
    }

    private static bool IsTriggerSuccess(int type, JuQingZhiYinBuZou row, string arg) => type switch
    {
        BattleDialogType.Action or BattleDialogType.Skill or BattleDialogType.Effect or BattleDialogType.State => Argument(row, 1) == arg,
        BattleDialogType.BeHurt or BattleDialogType.MonsterDeath or BattleDialogType.MonsterBorn => true,
        // 0 is a monster that gets its blood only now, or has none left to speak with.
        BattleDialogType.MonsterBlood => ReadNumber(arg, out var share) && share > 0 && ReadNumber(Argument(row, 1), out var limit) && share <= limit / Certain,
        BattleDialogType.Time => ReadNumber(arg, out var time) && ReadNumber(Argument(row, 0), out var after) && time > after,
        BattleDialogType.Wave or BattleDialogType.SelfState => Argument(row, 0) == arg,
        _ => false,
    };

    private void Show(JuQingZhiYinBuZou row)
    {
        switch (row.type)
        {
            case Bubble when row.typeArgs is [var speaker, var text, ..]:
                if (EntityWorld.Instance.GetAnEntityByTypeID<EntityMonster>(speaker) is { } monster)
                {
                    bubbles.Add(monster, new MonsterBubbles.Line(Words.Of(text), row.delayTime, row.time));
                }
                break;
            case Tip when row.typeArgs is [var text, ..]:
                AddTipsDialog(Words.Of(text), row.delayTime);
                break;
            case Bubble or Tip:
                Log.Error("dataBZ参数错误, id = " + row.id);
                break;
        }
    }

    /// <param name="delayTime">milliseconds; it isn't shown when the player has left meanwhile</param>
    private static void AddTipsDialog(string text, int delayTime)
    {
        if (delayTime == 0)
        {
            UIManagerControl.Instance.ShowBattleToastText(text, TipTime);
        }
        else
        {
            InstanceManager.After(delayTime, () => UIManagerControl.Instance.ShowBattleToastText(text, TipTime));
        }
    }
}
