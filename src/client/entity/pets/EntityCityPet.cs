/*
 * Shows a pet near its owner in the town and lets the player's own one speak. OnEnterField and
 * OnLeaveField add it to EntityWorld and take it out again. CreateActor asks the pool for the
 * model, and SetActor sets it up, shows it and starts the talk timer once it has come. From then
 * on CheckTalk runs by that timer and may open a bubble under the pet's id.
 */
using GameData;

namespace Game;

/// <summary>A pet that follows somebody through the town. It has no numbers and fights nobody; the player's own now and then says something.</summary>
public class EntityCityPet(long id, int typeID, int modelID, EntityParent owner)
{
    private readonly ActorRequest actorRequest = new();
    private ActorCityPet? actor;
    private uint talkTimer;

    public long ID => id;

    public int TypeID => typeID;

    public int ModelID => modelID;

    public EntityParent Owner => owner;

    /// <summary>Centimetres a second.</summary>
    public int MoveSpeed => owner.MoveSpeed;

    /// <summary>Null while its model loads.</summary>
    public ActorCityPet? Actor => actor ? actor : null;

    /// <summary>
    /// Null when the table has no such pet: SetActor then scales by 1 and starts no timer, and
    /// CheckTalk stays silent.
    /// </summary>
    private Pet? Row => GameTables.Instance.Row<Pet>(typeID);

    public void OnEnterField() => EntityWorld.Instance.AddCityPet(this);

    public void CreateActor() => actorRequest.Get(CityPetPool.Instance, modelID, SetActor);

    public void OnLeaveField()
    {
        TimerHeap.DelTimer(talkTimer);
        // A model still on its way must not reach SetActor once the pet has left.
        actorRequest.GiveUp();
        if (Actor is { } shown)
        {
            BubbleDialogueManager.Instance.RemoveBubbleDialogue(id);
            shown.SceneObject.SetActive(false);
            shown.OnCallToDestroy();
            actor = null;
        }
        EntityWorld.Instance.RemoveCityPet(this);
    }

    private void SetActor(ActorCityPet shown)
    {
        actor = shown;
        shown.Entity = this;
        shown.Name = id.ToString();
        shown.SetScale(Row is { } row ? PetManagerBase.GetCityPetModelZoom(row, modelID) : 1);
        LayerSystem.SetGameObjectLayer(shown.SceneObject, LayerSystem.Layers.CityPlayer, LayerSystem.IgnoreLayerType.FX);
        ShadowController.ShowShadow(id, shown.FixTransform, false, modelID);
        shown.SceneObject.SetActive(true);
        shown.Init();
        shown.CastAction(ActionStatusName.IDLE);
        if (owner == EntityWorld.Instance.EntSelf && Row is { interval2: > 0 } talker)
        {
            // One value serves as first delay and as repeat: an interval2 of 20 gives 20000 for
            // both, so the pet doesn't speak as soon as it appears.
            var interval = talker.interval2 * 1000;
            talkTimer = TimerHeap.AddTimer((uint)interval, interval, CheckTalk);
        }
        ActorVisibleManager.Instance.Add(id, shown.FixTransform, ActorType.CityPet, owner.ID);
    }

    private void CheckTalk()
    {
        // The draw lies from 0 up to but not including 1, so a wordProbability of 0.3 lets about
        // three checks in ten through. The bubble is asked for last, because that call already has
        // an effect; words are set only if it was granted.
        if (owner is not EntitySelf { IsNavigating: true } // its words would lie on those that tell of the walk
            && Row is { } row
            && Random.Shared.NextSingle() <= row.wordProbability
            && GameTables.Instance.Row<AvatarModel>(modelID) is { } model
            && Actor is { } speaker
            && BubbleDialogueManager.Instance.AddBubbleDialogueLimit(speaker.FixTransform, model.height_HP, id, 0))
        {
            BubbleDialogueManager.Instance.SetContentsByRandom(id, row.word, row.duration);
        }
    }
}
