using Package;

namespace Game;

/// <summary>Mines that were won, and the pets that work there.</summary>
public partial class ElementInstanceManager
{
    /// <param name="action">when the list is there</param>
    public void SendMineInfoReq(Action action)
    {
        actionOnGetMineInfoRes = action;
        VitalSend(new MineInfoReq());
    }

    /// <summary>Takes what a pet has dug out.</summary>
    public void SendAcceptDebrisReq(string blockID) => VitalSend(new AcceptDebrisReq { mineBlockId = blockID });

    public void SendSelectPetToMiningReq(string blockID, long petID) => VitalSend(new SelectPetToMiningReq { mineBlockId = blockID, petId = petID });

    public void SendEvacuatePetReq(string blockID) => VitalSend(new EvacuatePetReq { mineBlockId = blockID });

    private void AddMineListeners()
    {
        Answer<MineInfoRes>(OnGetMineInfoRes, _ => actionOnGetMineInfoRes = null);
        Answer<AccepttDebrisRes>(OnGetAccepttDebrisRes);
        Answer<SelectPetToMiningRes>(static _ => EventDispatcher.Broadcast(EventNames.OnGetSelectPetToMiningRes));
        Answer<EvacuatePetRes>(static _ => EventDispatcher.Broadcast(EventNames.OnGetEvacuatePetRes));
        Answer<MineInfoChangedNty>(down => Edit(
            ball =>
            {
                ball.minePetInfos.Clear();
                ball.minePetInfos.AddRange(down.minePetinfos);
            },
            EventNames.OnGetMineInfoChangedNty));
        Answer<MineInfoResidueTimeChangeNty>(down =>
        {
            down.mineInfoResidueTimes.ForEach(mine => SetTimeCal(mine.blockId, mine.residueTime));
            EventDispatcher.Broadcast(EventNames.OnGetMineInfoResidueTimeChangeNty);
        });
    }

    private void OnGetMineInfoRes(MineInfoRes down)
    {
        m_mineInfoRes = down;
        down.mineInfos.ForEach(mine => SetTimeCal(mine.blockId, mine.lastModifyTime));
        EventDispatcher.Broadcast(EventNames.OnGetMineInfoRes);
        RunOnce(ref actionOnGetMineInfoRes);
    }

    private void OnGetAccepttDebrisRes(AccepttDebrisRes down)
    {
        var mines = m_mineInfoRes.mineInfos;
        var index = mines.FindIndex(mine => mine.blockId == down.mineInfo.blockId);
        if (index >= 0)
        {
            mines[index] = down.mineInfo;
        }
        EventDispatcher.Broadcast(EventNames.OnGetAccepttDebrisRes);
    }

    private void SetTimeCal(string blockID, int seconds)
    {
        if (m_mapTimeCal.TryGetValue(blockID, out var known))
        {
            known.time = seconds;
        }
        else
        {
            m_mapTimeCal.Add(blockID, new TimeEnty(seconds));
        }
    }

    private void CountDown(int seconds)
    {
        foreach (var left in m_mapTimeCal.Values)
        {
            left.time = Math.Max(0, left.time - seconds);
        }
    }
}
