/*
 * Puts one mine into the scene with a body, a trigger and a name overhead that tells how it
 * stands. Init builds it, UpdateState swaps in newer live data and rewrites the name, and the
 * trigger's OnEnter and OnExit are broadcast with the mine's number until Release.
 */
using GameData;

namespace Game;

/// <summary>A mine. Over it stands who is down there and whose it is.</summary>
public class GuildWarMineNPCBehavior(JunTuanZhanCaiJi row, List<string> mineLiveData) : NPCBehavior
{
    // Both with the number of the mine.

    public const string OnEnterNPC = "GuildWarNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "GuildWarNPCBehavior.OnExitNPC";

    private const string NameColor = "f1e5b7";
    private const int NameText = 515081;
    private const int NoNewsText = 515082;

    /// <summary>
    /// Set once by Release and never taken back; from then on Tell is silent.
    /// </summary>
    private bool isReleased;
    private Collider? triggerCollider;

    public override void Init(int theID, int modelID, Transform root)
    {
        (id, Transform) = (theID, root);
        CreateBody(row.TouchRange);
        // The trigger must exist before ApplyDefaultState, which switches it on or off.
        triggerCollider = CreateTrigger(row.CollectionRange);
        ApplyDefaultState();
        GetAsyncModel(modelID, model =>
        {
            ShowHeadInfo(ActorType.CityMonsterBoss, model, 0);
            // The name is composed when the model arrives, so news that came in during the loading
            // is already in it.
            HeadInfoManager.Instance.SetName(id, GetName());
            ShadowController.ShowShadow(id, Transform, false, model.id);
            CastAction(DefaultIdleActionStatus);
        });
    }

    public override void ApplyDefaultState()
    {
        Place(row.CoordinatePoint, []);
        triggerCollider?.Enabled = MySceneManager.Instance.IsSceneExist;
    }

    /// <param name="state">how many of the own guild are there, how many of the other, and whose it is</param>
    public override void UpdateState(object state)
    {
        // GetName needs three entries, so a shorter list is dropped and the last good news stays.
        if (state is List<string> { Count: > 2 } news)
        {
            mineLiveData = news;
            HeadInfoManager.Instance.SetName(id, GetName());
        }
    }

    public override void OnEnter() => Tell(OnEnterNPC);

    public override void OnExit() => Tell(OnExitNPC);

    public override void Release()
    {
        // Marked before the base class tears things down, so that an exit raised from there on is
        // not broadcast.
        isReleased = true;
        base.Release();
    }

    private void Tell(string eventType)
    {
        if (!isReleased)
        {
            EventDispatcher.Broadcast(eventType, row.CollectionId);
        }
    }

    private string GetName() => TextColorMgr.GetTextWithColor(
        mineLiveData is [var own, var others, var owner, ..] ? Words.Of(NameText, Words.Of(row.Name), own, others, owner) : Words.Of(NoNewsText), NameColor);
}
