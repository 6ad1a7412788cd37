// The stage, its log and its catalogue exist once for the whole program, so one test at a time may use them.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
