using System.Text;
using ProtoBuf;

namespace Game.Tests;

public sealed class ScriptTests : IDisposable
{
    private readonly BundleFixture content = new();
    private readonly List<string> said = [];

    public ScriptTests() => MessageEvent.X_AddListener("said", Hear);

    public void Dispose()
    {
        MessageEvent.X_RemoveListener("said", Hear);
        content.Dispose();
    }

    [Fact]
    public void TheContentBringsItsScripts()
    {
        AddScript("LuaScripts/Greeting", "return function(name) return '你好 ' .. name end");
        AddScript(LuaManager.Entry, """
            local greet = require 'LuaScripts/Greeting'
            local json = require 'rapidjson'
            assert(TownUI.Instance == nil)
            local function answer(key, data)
              local asked = json.decode(data)
              MessageEvent.X_BroadCast('said', json.encode({ greet(asked.name), asked.level + 0.5, json.null, { ok = true } }))
              MessageEvent.X_RemoveListener(key, answer)
            end
            MessageEvent.X_AddListener('ask', answer)
            MessageEvent.X_AddListener('ask', answer)
            """);
        content.Start();
        var scripts = new SceneObject("Scripts").AddComponent<LuaManager>();
        content.Host.Step(0.1f);
        MessageEvent.X_BroadCast("ask", """{ "name": "Ann", "level": 9 }""");
        MessageEvent.X_BroadCast("ask", """{ "name": "Bob", "level": 1 }""");
        Assert.Equal(Enumerable.Repeat("""["你好 Ann",9.5,null,{"ok":true}]""", 2), said);
        Complaints.None(content.Errors);
        EngineObject.DestroyNow(scripts);
        Assert.Null(LuaManager.luaEnv);
    }

    [Fact]
    public void AScriptThatTheMapDoesNotNameStaysAway()
    {
        AddScript("LuaScripts/Exchanged", "return 1");
        content.Start();
        File.AppendAllText(content.BundlePath("luascripts/exchanged.vbnd"), "more");
        Assert.Null(LuaResLoader.GetLuaFile("LuaScripts/Exchanged"));
        Assert.Null(LuaResLoader.GetLuaFile("LuaScripts/Missing"));
        Assert.Contains("LuaScripts/Exchanged", Assert.Single(content.Errors));
    }

    [Theory]
    [InlineData("while true do end", "steps")]
    [InlineData("local function again() string.gsub('a', 'a', again) end again()", "stack")]
    [InlineData("io.open('/etc/hosts')", "nil")]
    [InlineData("MoneyType.GetNum(1)", "nil")]
    [InlineData("local round = {} round[1] = round require('rapidjson').encode(round)", "depth")]
    public void AScriptThatGoesAstrayEndsAlone(string script, string reason)
    {
        var scripts = new LuaEnv(static _ => null);
        scripts.DoString(script, "astray");
        Assert.Contains(reason, Assert.Single(content.Errors));
        scripts.Tick();
        scripts.DoString("MessageEvent.X_BroadCast('said', 'on')", "next");
        Assert.Equal(["on"], said);
    }

    [Fact]
    public void ScriptsReadWhatTheyAreHanded()
    {
        new LuaEnv(static _ => null).DoString("""
            local function take(key, handed)
              MessageEvent.X_RemoveListener(key, take)
              MessageEvent.X_BroadCast('said', handed[1][1] .. ' ' .. handed[1][2] .. ' ' .. handed[2].mountId .. ' ' .. tostring(handed[3] == RechargeManager.RechargeType.Box))
            end
            MessageEvent.X_AddListener('hand', take)
            """, "reader");
        MessageEvent.X_BroadCast("hand", new object[] { (7, 30L), new Package.MountInfo { mountId = 5 }, RechargeManager.RechargeType.Box });
        Complaints.None(content.Errors);
        Assert.Equal(["7 30 5 true"], said);
    }

    [Fact]
    public void WhatScriptsAreHandedLeadsNoFurther()
    {
        var scripts = new LuaEnv(static _ => null);
        (string Member, object Thing)[] closed =
        [
            ("SetVersionFileText", new UpdateManager()), // writes files
            ("Tick", scripts), // gives more steps
            ("Command", new SceneObject("Shown").AddComponent<RoleShowUIViewModel>()), // calls members by their names
            ("Assembly", typeof(Package.ItemBriefInfo)),
            ("FullName", new FileInfo("any")),
        ];
        foreach (var (member, thing) in closed)
        {
            scripts.DoString($$"""
                local function take(member, thing)
                  MessageEvent.X_RemoveListener(member, take)
                  MessageEvent.X_BroadCast('said', tostring(thing[member]))
                end
                MessageEvent.X_AddListener('{{member}}', take)
                """, member);
            MessageEvent.X_BroadCast(member, thing);
        }
        Assert.Empty(said);
        Assert.Equal(closed.Length, content.Errors.Count);
    }

    [Fact]
    public void ScriptsReadAndWriteMessagesBySchema()
    {
        var schema = new MessageSchema();
        schema.Files.Add(new() { Package = "Test", Messages = { Describe("Pack", ("id", 3, 1, ""), ("name", 9, 1, ""), ("counts", 5, 3, ""), ("inner", 11, 3, ".Test.Pack"), ("rate", 1, 1, "")) } });
        var pack = new Pack { id = long.MaxValue, name = "剑", counts = [1, -2, 300], inner = [new Pack { id = 5, rate = 0.5 }] };
        var scripts = new LuaEnv(static _ => null);
        byte[] back = null;
        MessageEvent.LuaCallBack take = (_, data) => back = Encoding.Latin1.GetBytes((string)data);
        MessageEvent.X_AddListener("packed", take);
        scripts.DoString($$"""
            local pb = require 'pb'
            pb.load('{{Escape(Bytes(schema))}}')
            local pack = pb.decode('Test.Pack', '{{Escape(Bytes(pack))}}')
            MessageEvent.X_BroadCast('said', require('pb_slice').read('\8\150\1')[1].value .. '')
            MessageEvent.X_BroadCast('said', pack.id .. pack.name .. #pack.counts .. pack.inner[1].id .. pack.inner[1].rate)
            MessageEvent.X_BroadCast('packed', pb.encode('Test.Pack', pack))
            pb.decode('Test.Pack', '\8\200')
            """, "messages");
        MessageEvent.X_RemoveListener("packed", take);
        Assert.Equal(["150", "9223372036854775807剑350.5"], said);
        Assert.Equal(Bytes(pack), back);
        Assert.Contains("damaged message", Assert.Single(content.Errors));
    }

    private static MessageSchema.Message Describe(string name, params (string Name, int Kind, int Label, string Type)[] fields)
    {
        var message = new MessageSchema.Message { Name = name };
        message.Fields.AddRange(fields.Select((field, i) => new MessageSchema.Field
        {
            Name = field.Name,
            Number = i + 1,
            Kind = (MessageSchema.FieldKind)field.Kind,
            Label = field.Label,
            TypeName = field.Type,
        }));
        return message;
    }

    private static byte[] Bytes<T>(T record)
    {
        var bytes = new MemoryStream();
        Serializer.Serialize(bytes, record);
        return bytes.ToArray();
    }

    private static string Escape(byte[] bytes) => string.Concat(bytes.Select(static one => $"\\{one:000}"));

    private void AddScript(string name, string text) => content.AddText(name, Encoding.UTF8.GetBytes(text));

    private void Hear(string key, object data) => said.Add((string)data);

    [ProtoContract]
    private sealed class Pack
    {
        [ProtoMember(1)] public long id { get; set; }
        [ProtoMember(2)] public string name { get; set; }
        [ProtoMember(3)] public List<int> counts { get; set; } = [];
        [ProtoMember(4)] public List<Pack> inner { get; set; } = [];
        [ProtoMember(5)] public double rate { get; set; }
    }
}
