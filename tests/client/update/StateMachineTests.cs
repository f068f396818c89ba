using FSM;

namespace Game.Tests;

public sealed class StateMachineTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly Machine machine = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void MovesAlongItsTransitions()
    {
        machine.Init();
        machine.Update();
        machine.Resume(Place.Home);
        machine.Resume(Place.Home);
        Assert.Null(machine.React(Move.Back));
        machine.Update();
        Assert.Equal(new[] { "in Home -1", "out Home", "in Home -1", "at Home" }, machine.Calls);
    }

    [Fact]
    public void StateThatMovesOnAtOnceIsPassedThrough()
    {
        machine.Init();
        machine.Resume(Place.Home);
        machine.Calls.Clear();
        var entered = machine.React(Move.On);

        Assert.Equal((int)Place.Door, entered.StateID);
        Assert.Equal((int)Place.Street, machine.CurrentState.StateID);
        Assert.Equal(new[] { "out Home", "in Door 0", "out Door", "in Street 0" }, machine.Calls);
    }

    [Fact]
    public void TakenCallbackStaysAndAnEmptyOneIsFilled()
    {
        machine.Init();
        using var log = new LogRecorder();
        machine.InitState(Place.Street, (_, _, _) => machine.Calls.Add("second"), _ => machine.Calls.Add("update"), null);
        Assert.Equal(new[] { "重复设置的Enter函数" }, log.Errors);

        machine.Resume(Place.Street);
        machine.Update();
        Assert.Equal(new[] { "in Street -1", "update" }, machine.Calls);
    }

    [Fact]
    public void OtherThreadsReactOnTheMainThread()
    {
        machine.Init();
        machine.Resume(Place.Home);
        var worker = new Thread(() => machine.ReactSync(Move.On));
        Loom.Initialize();
        worker.Start();
        worker.Join();
        Assert.Equal((int)Place.Home, machine.CurrentState.StateID);
        host.Step(0.1f);
        Assert.Equal((int)Place.Street, machine.CurrentState.StateID);
    }

    private enum Place
    {
        Home = 3,
        Door = 5,
        Street = 9,
    }

    private enum Move
    {
        On = 0,
        Back = 1,
    }

    private sealed class Machine : FSMSystem<Move, Place>
    {
        public readonly List<string> Calls = [];

        protected override void DoInit()
        {
            InitState(Place.Home, Note, state => Calls.Add("at " + (Place)state.StateID), Leave);
            InitState(Place.Door, (eventID, before, state) =>
            {
                Note(eventID, before, state);
                React(Move.On);
            }, null, Leave);
            InitState(Place.Street, Note, null, null);
            InitTransition(Place.Home, Move.On, Place.Door);
            InitTransition(Place.Door, Move.On, Place.Street);
        }

        private void Note(int eventID, FSMState before, FSMState state) => Calls.Add($"in {(Place)state.StateID} {eventID}");

        private void Leave(FSMState state) => Calls.Add("out " + (Place)state.StateID);
    }
}
