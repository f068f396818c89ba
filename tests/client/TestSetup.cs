// The engine has one world at a time, and the client's managers live once.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
