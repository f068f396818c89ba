// The engine has one world at a time.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
