using Package;

namespace Game;

/// <summary>One of today's fastest.</summary>
public class MemCollabRankItem : BaseUIBehaviour
{
    public void Show(int place, MemoryFlopRankInfo info)
    {
        SetText("Rank", $"{place}");
        SetText("Name", info.name);
        SetText("SuccessTime", TimeConverter.GetTime(info.passTime, TimeFormat.HHMMSS));
    }
}
