using System.Text;
using Package;
using Records;

namespace XNetwork;

/// <summary>
/// The numbers of both sides. Ours run -1, -2, -3 …; a frame from the server with such a number confirms ours up to it.
/// The server's run 1, 2, 3 …; we confirm them by sending a frame's header back.
/// </summary>
public sealed partial class DataNetworkConnection
{
    /// <summary>The server's numbers start again at 1 after this one.</summary>
    private const int MaxReceiveAckNumber = 2100000000;

    /// <summary>The server hears of every hundredth of its frames, or of the first after so many seconds.</summary>
    private const int AckEvery = 100;
    private const float AckInterval = 20;

    /// <summary>Envelopes under way, with the seconds the server has left to confirm them.</summary>
    private readonly XDict<int, float> needInstantlyAckNumbers = new();
    private int sendUID;
    private int lastSendAckNumber;
    private int lastReceiveAckNumber = -1;
    private float lastApplyReceiveAckTime;
    private int betweenCount1;
    private int betweenCount2;

    /// <summary>The number of the next frame of this type: below 0 where the server has to confirm it, else 0.</summary>
    public int TryGetAckNumber(Type dataType) => NetworkUtility.NeedConfirmAckNumber.ContainsKey(dataType) ? -++sendUID : 0;

    public static void PrintNetBufferCacheCount() => Log.Info($"==>NetBufferCacheCount = {NetBufferPool.Instance.InUse}");

    /// <summary>For the console. A history of all numbered frames isn't kept.</summary>
    public static string GetAllAckCacheString() => "isOpenTest is false";

    public string GetAckCacheString()
    {
        const int PerLine = 5;
        var text = new StringBuilder("GetAckCacheString: ");
        lock (sendNeedConfirmCache)
        {
            for (var i = 0; i < sendNeedConfirmCache.Count; i++)
            {
                var buffer = sendNeedConfirmCache.Values[i];
                text.Append($"{{{sendNeedConfirmCache.Keys[i]}=>{buffer.ReadIntAt(NetBuffer.AckNumberSeekPos)},{OpCodes(buffer)}}}");
                if (i % PerLine == PerLine - 1)
                {
                    text.AppendLine();
                }
            }
        }
        return text.AppendLine().Append($"sendLastAckNumber: {lastSendAckNumber} sendUID: {sendUID}").AppendLine()
            .Append("=========================================").ToString();
    }

    /// <summary>Of an envelope also the opcode of the frame inside.</summary>
    private static string OpCodes(NetBuffer buffer)
    {
        if (OpCode(buffer) != InstantlyAckReq.OP)
        {
            return OpCode(buffer).ToString();
        }
        var body = buffer.Buffer.AsMemory(NetBuffer.DataSeekPos, buffer.MemorySize - NetBuffer.DataSeekPos);
        var inner = RecordCodec.Decode<InstantlyAckReq>(body).argBuf;
        return $"{InstantlyAckReq.OP}=>{BitConverter.ToInt16(inner, NetBuffer.OpCodeSeekPos)}";
    }

    protected override void HandleData(NetBuffer buffer)
    {
        if (!CheckIsActNumberLegal(buffer.ReadIntAt(NetBuffer.AckNumberSeekPos)))
        {
            return;
        }
        if (buffer.ReadIntAt(NetBuffer.AckNumberSeekPos) != 0)
        {
            Acknowledge(buffer);
        }
        var parameters = buffer.TryReadAsDataPacket(out var opCode);
        NetworkService.Instance.HandlePacketData(opCode, parameters, serverType);
    }

    /// <summary>False for a confirmation and for a frame that was handled before a reconnect.</summary>
    internal bool CheckIsActNumberLegal(int thisAckNumber)
    {
        if (thisAckNumber == 0)
        {
            betweenCount1++;
            return true;
        }
        if (thisAckNumber < 0)
        {
            Confirm(thisAckNumber);
            return false;
        }
        var hasWrapped = lastReceiveAckNumber == MaxReceiveAckNumber;
        if (thisAckNumber <= lastReceiveAckNumber && !hasWrapped)
        {
            Log.Info($"重连接收到已处理的旧包{thisAckNumber}，抛弃");
            betweenCount2++;
            return false;
        }
        var expected = hasWrapped ? 1 : lastReceiveAckNumber + 1;
        if (thisAckNumber != expected && lastReceiveAckNumber != -1)
        {
            Log.Error($"在序号{lastReceiveAckNumber}和{thisAckNumber}之间丢包，请迅速通知程序: {betweenCount1},{betweenCount2}");
        }
        lastReceiveAckNumber = thisAckNumber;
        (betweenCount1, betweenCount2) = (0, 0);
        return true;
    }

    private void Acknowledge(NetBuffer buffer)
    {
        var now = FrameClock.RealtimeSinceStartup;
        if (lastReceiveAckNumber % AckEvery != 0 && now - lastApplyReceiveAckTime < AckInterval)
        {
            return;
        }
        lastApplyReceiveAckTime = now;
        var answer = NetBuffer.Create();
        answer.WriteAckPacket(buffer.Buffer);
        SendPacket(answer);
    }

    private void Confirm(int ackNumber)
    {
        NetworkService.Instance.UnderWay.Confirm(serverType, ackNumber);
        // The answer can be here before the sending thread has noted the frame it confirms.
        lock (sendQueue)
        {
            InstantlyAckReceived(ackNumber);
            RemoveCacheByServerConfirmKey(-ackNumber);
        }
    }

    private void InstantlyAckReceived(int ackNumber)
    {
        lock (needInstantlyAckNumbers)
        {
            for (var i = needInstantlyAckNumbers.Count - 1; i >= 0; i--)
            {
                var number = needInstantlyAckNumbers.ElementKeyAt(i);
                if (number >= ackNumber)
                {
                    needInstantlyAckNumbers.Remove(number);
                }
            }
        }
    }

    private void RemoveCacheByServerConfirmKey(int ackNumber)
    {
        lock (sendNeedConfirmCache)
        {
            lastSendAckNumber = ackNumber;
            while (sendNeedConfirmCache.Count > 0 && sendNeedConfirmCache.Keys[0] <= ackNumber)
            {
                sendNeedConfirmCache.Values[0].Release();
                sendNeedConfirmCache.RemoveAt(0);
            }
        }
    }

    private void InstantlyAckSend(int ackNumber)
    {
        lock (needInstantlyAckNumbers)
        {
            if (IsLogicConnected && !needInstantlyAckNumbers.ContainsKey(ackNumber))
            {
                needInstantlyAckNumbers.Add(ackNumber, NetworkUtility.InstantlyAckWaitTime);
            }
        }
    }

    private void ProcessInstantlyAckCheck(float deltaTime)
    {
        if (FindTimeout(deltaTime) is not { } number)
        {
            return;
        }
        Log.Error($"ProcessInstantlyAckCheck Timeout: {number}");
        TryStateDisconnect("");
    }

    private int? FindTimeout(float deltaTime)
    {
        lock (needInstantlyAckNumbers)
        {
            for (var i = 0; i < needInstantlyAckNumbers.Count; i++)
            {
                var left = needInstantlyAckNumbers.ElementValueAt(i) - deltaTime;
                var number = needInstantlyAckNumbers.ElementKeyAt(i);
                if (left <= 0)
                {
                    return number;
                }
                needInstantlyAckNumbers[number] = left;
            }
        }
        return null;
    }

    private void ClearInstantlyAck()
    {
        lock (needInstantlyAckNumbers)
        {
            needInstantlyAckNumbers.Clear();
        }
    }
}
