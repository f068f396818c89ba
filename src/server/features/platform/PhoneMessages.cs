namespace Practice;

/// <summary>Which messages a role wants on its phone. Nobody sends them from here: that takes a push service.</summary>
public sealed class PhoneMessages : IFeature
{
    /// <summary>No client has more kinds.</summary>
    private const int MostKinds = 200;

    public void Register(Answers on)
    {
        on.Entered += static player =>
        {
            player.Send(new MessagePushSettingPush
            {
                setting = { player.Role.Own<MessageChoices>().Wanted.Select(choice => new ItemSetting { sType = choice.Key, bOpen = choice.Value }) },
            });
        };
        on.Request<SetMessagePushReq, SetMessagePushRes>(static (player, ask) =>
        {
            if (ask.setting.Count > MostKinds)
            {
                throw new Refusal(Game.Status.INVALID_PARAMS);
            }

            player.Role.Own<MessageChoices>().Wanted = ask.setting.GroupBy(choice => choice.sType).ToDictionary(kind => kind.Key, kind => kind.Last().bOpen);
            return new SetMessagePushRes();
        });
        on.Request<UpdateGTTokenReq, UpdateGTTokenRes>(static (_, _) => new UpdateGTTokenRes());
    }
}

/// <summary>By the number of the message; those that aren't here are wanted.</summary>
public sealed class MessageChoices
{
    public Dictionary<int, bool> Wanted { get; set; } = [];
}
