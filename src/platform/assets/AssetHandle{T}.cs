namespace Zuvanta.Platform;

/// <summary>A load whose result is a <typeparamref name="T"/>.</summary>
public sealed class AssetHandle<T> : AssetHandle
{
    readonly Task<T> work;
    readonly double earliest;
    AssetGroup? contents;

    /// <summary>What was loaded; none until then and after a failure.</summary>
    public T? Result { get; private set; }

    internal override bool CanBeShared => base.CanBeShared && (IsValid || contents == null);

    internal override bool IsLate => !IsDone && Catalogue.Slowness != null && (Stage.Time < earliest || contents is { IsLate: true });

    internal AssetHandle(string address, Task<T> work) : base(address)
    {
        this.work = work;
        Hold();
        if (work.IsCompleted)
        {
            Finish();
            return;
        }
        earliest = Stage.Time + (Catalogue.Slowness?.Invoke(address) ?? 0);
        work.ContinueWith(_ => Dispatcher.Post(Arrive), TaskContinuationOptions.ExecuteSynchronously);
    }

    public override void Wait()
    {
        while (!work.IsCompleted)
        {
            Catalogue.Bundles.Push();
            Task.WaitAny([work], millisecondsTimeout: 1);
        }
        Finish();
        contents?.Wait();
    }

    protected override void Free() => contents?.Release();

    void Arrive()
    {
        if (IsLate) Dispatcher.Post(Arrive);
        else Finish();
    }

    void Finish()
    {
        // Whoever waited has already finished the load before the dispatcher gets to it.
        if (IsDone || contents != null) return;
        if (work.IsCompletedSuccessfully) Result = work.Result;
        if (Result is IUsesAssets user)
        {
            try
            {
                contents = new AssetGroup(Address, [.. user.LoadAssets()]);
            }
            catch (Exception fault)
            {
                // What can't be built is as good as missing, and the fault is in the code.
                Result = default;
                End(fault);
                Stage.Report(fault, this);
                return;
            }
            // What is missing inside is named in the log; the rest can still be used.
            contents.WhenDone(() => End(null));
            return;
        }
        var error = work.Exception?.InnerException;
        End(error);
        if (error != null) Catalogue.ExceptionHandler(this, error);
    }
}
