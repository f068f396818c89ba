namespace Practice;

public sealed class Letter
{
    public long Id { get; set; }
    public MailType.MT Kind { get; set; } = MailType.MT.System;

    /// <summary>0 for the world itself.</summary>
    public long Sender { get; set; }
    public string Title { get; set; } = "";
    public string Text { get; set; } = "";
    public List<Enclosure> Things { get; set; } = [];

    /// <summary>Seconds since 1970. It is thrown away at its end, with what is still in it; 0 for never.</summary>
    public int Written { get; set; }
    public int Until { get; set; }
    public bool IsRead { get; set; }
}

public readonly record struct Enclosure(int Item, long Count);

public sealed class LetterBox
{
    public List<Letter> Letters { get; set; } = [];
}

/// <summary>Brings letters to roles, who needn't be in the game. What lies in one comes out once: the letter goes with it.</summary>
public sealed class Mails(PracticeServer server) : IFeature
{
    // Rows of the table of letters.
    private const uint Welcome = 1;
    private const uint FirstOfFriends = 11;
    private const uint LastOfFriends = 99;

    /// <summary>Of those that hold nothing. What holds things stays until it is empty.</summary>
    private const int MostLetters = 100;
    private const int LongestText = 200;

    public void Register(Answers on)
    {
        on.Created += role =>
        {
            if (role.IsPlayed)
            {
                Send(role, Welcome);
            }
        };
        on.Entered += player =>
        {
            ThinOut(Letters(player.Role));
            Tell(player, Letters(player.Role));
        };
        on.NewDay += (player, _) => LetAFriendWrite(player.Role);
        on.Request<CheckMailReq, CheckMailRes>((player, ask) =>
        {
            var letter = Find(player, ask.id);
            letter.IsRead = true;
            return new CheckMailRes { id = letter.Id, info = Describe(letter) };
        });
        on.Request<DrawMailAttachReq, DrawMailAttachRes>(Draw);
        on.Request<DrawAllMailAttachReq, DrawAllMailAttachRes>(DrawAll);
        on.Request<DelMailReq, DelMailRes>((player, ask) =>
        {
            var letters = Letters(player.Role);
            var letter = letters.Find(letter => letter.Id == ask.id);
            if (letter?.Things.Count > 0 && (letter.Until == 0 || letter.Until > server.Time.Second + 1)) // clients count down themselves
            {
                throw new Refusal(Status.ILLEGAL_ACTION);
            }

            letters.RemoveAll(other => other == letter); // it may have gone while the device slept
            return new DelMailRes { id = ask.id };
        });
        on.Request<SendMailReq, SendMailRes>(Write);
    }

    /// <param name="days">after which it is thrown away; 0 for never</param>
    public void Send(Role role, string title, string text, IEnumerable<Enclosure> things, int days = 0) => Put(role, new Letter
    {
        Title = title,
        Text = text.Replace("\\n", "\n"), // as tables write it
        Things = [.. things],
        Until = days == 0 ? 0 : server.Time.Second + days * (int)TimeSpan.SecondsPerDay,
    });

    /// <param name="row">of the table of letters, which may have things of its own</param>
    /// <param name="about">for its {0} and {1}: who writes, or what it is about</param>
    public void Send(Role role, uint row, string about = "", string more = "", params IEnumerable<Enclosure> things)
    {
        if (server.Content.Row<Mail>(row) is { } mail)
        {
            things = mail.itemId.Zip(mail.itemNum, static (item, count) => new Enclosure(item, count)).Concat(things);
            Send(role, string.Format(mail.title, about, more), string.Format(mail.text, about, more), things, mail.deleteTime);
        }
    }

    private void Put(Role role, Letter letter)
    {
        letter.Id = server.World.NextThingId++;
        letter.Written = server.Time.Second;
        Letters(role).Add(letter);
        if (server.Playing(role.Id) is { } player)
        {
            Tell(player, [letter]);
        }
        else
        {
            ThinOut(Letters(role)); // a client would go on showing what is gone
        }
    }

    /// <summary>First goes what was read, the server's own before that of others. The last is what somebody wrote and nobody has read.</summary>
    private static void ThinOut(List<Letter> letters)
    {
        var spare = letters.Where(static letter => letter.Things.Count == 0).ToList();
        var old = spare.OrderBy(static letter => !letter.IsRead).ThenBy(IsPrivate).Take(spare.Count - MostLetters).ToHashSet();
        letters.RemoveAll(old.Contains);
    }

    private static bool IsPrivate(Letter letter) => letter.Kind == MailType.MT.Private;

    private void Tell(Player player, IReadOnlyCollection<Letter> letters)
    {
        if (letters.Count > 0)
        {
            player.Tell(new MailNotify { msgs = { letters.Select(Describe) } });
        }
    }

    private List<Letter> Letters(Role role)
    {
        var letters = role.Own<LetterBox>().Letters;
        letters.RemoveAll(letter => letter.Until != 0 && letter.Until < server.Time.Second - 60); // clients throw away the last ones themselves
        letters.ForEach(letter => letter.Things.RemoveAll(thing => server.Content.Row<Items>(thing.Item) == null)); // or the letter could never be emptied
        return letters;
    }

    private Letter Find(Player player, long id) => Letters(player.Role).Find(letter => letter.Id == id) ?? throw new Refusal(Status.MAIL_NOT_FOUND);

    private MailInfo Describe(Letter letter)
    {
        var content = new ArticleContent
        {
            text = letter.Text,
            items = { letter.Things.Select(static thing => new DetailInfo { type = DetailType.DT.Equipment, label = "", cfgId = thing.Item, num = thing.Count }) },
        };
        return new MailInfo
        {
            type = letter.Kind,
            id = letter.Id,
            status = letter.IsRead ? 1 : 0,
            sender = new DetailInfo { type = DetailType.DT.Role, id = letter.Sender, label = server.World.Find(letter.Sender)?.Name ?? "" },
            title = letter.Title,
            content = content,
            buildDate = letter.Written,
            drawMark = letter.Things.Count > 0 ? 1 : 0,
            timeoutSec = letter.Until == 0 ? -1 : Math.Max(1, letter.Until - server.Time.Second),
        };
    }

    private DrawMailAttachRes Draw(Player player, DrawMailAttachReq ask)
    {
        var letter = Find(player, ask.id);
        if (letter.Things.Count == 0)
        {
            throw new Refusal(Status.EMPTY_MAIL_ATTACH);
        }

        return new DrawMailAttachRes { id = letter.Id, itemIds = { Open(player, letter) } };
    }

    private DrawAllMailAttachRes DrawAll(Player player, DrawAllMailAttachReq ask)
    {
        var answer = new DrawAllMailAttachRes();
        foreach (var letter in Letters(player.Role).FindAll(static letter => letter.Things.Count > 0))
        {
            answer.mailIds.Add(letter.Id);
            answer.itemIds.AddRange(Open(player, letter));
        }
        return answer;
    }

    private List<DetailInfo> Open(Player player, Letter letter)
    {
        letter.Things.ForEach(thing => server.Things.Check(thing.Item));
        Letters(player.Role).Remove(letter);
        return [.. player.Give(letter.Things.Select(static thing => (thing.Item, thing.Count)))
            .Select(static given => new DetailInfo { type = DetailType.DT.Equipment, label = "", cfgId = given.cfgId, num = given.count })];
    }

    private SendMailRes Write(Player player, SendMailReq ask)
    {
        string text = ask.msg.content?.text?.Trim() ?? "";
        if (ask.msg.receivers is not [var receiver] || text.Length is 0 or > LongestText)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var role = server.World.Find(receiver.id) ?? throw new Refusal(Status.ROLE_NOT_FOUND);
        if (Friends.IsBlocked(role, player.Role))
        {
            throw new Refusal(Status.YOU_ARE_IN_BLACK_LIST);
        }
        if (Letters(role).Count(static letter => IsPrivate(letter) && !letter.IsRead) >= MostLetters)
        {
            throw new Refusal(Status.MAIL_DATA_ERROR);
        }

        server.Feature<Talks>().CheckRate(player.Role);
        Put(role, new Letter { Kind = MailType.MT.Private, Sender = player.Role.Id, Title = player.Role.Name, Text = server.Content.ForbiddenWords.Hide(text) });
        return new SendMailRes();
    }

    /// <summary>One of the practice people whom the role has for a friend, each day. What they write takes turns.</summary>
    private void LetAFriendWrite(Role role)
    {
        var known = role.Own<Acquaintances>();
        var friends = known.All.Keys.Where(known.IsFriend).Select(server.World.Find).Where(static friend => friend is { IsPlayed: false }).ToList();
        var letters = server.Content.All<Mail>().Where(static row => row.id is >= FirstOfFriends and <= LastOfFriends).ToList();
        if (friends.Count > 0 && letters.Count > 0)
        {
            Send(role, letters[server.Time.Day % letters.Count].id, server.Random.Pick(friends)!.Name);
        }
    }
}
