using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Hosting;

/// <summary>Takes requests, finds out whose they are, has them answered once and sends the replies.</summary>
sealed class Dispatcher(PlayerData playerData)
{
    /// <summary>
    /// Set for tests: a reading that changes a player fails. It costs too much to look for that each time, and players are better off without the
    /// change than without the reply.
    /// </summary>
    static readonly bool findsLostChanges = AppContext.TryGetSwitch("Zuvanta.FindsLostChanges", out bool isSet) && isSet;

    public async Task Answer(HttpContext context, Endpoint endpoint)
    {
        try
        {
            byte[] body = await ReadBody(context.Request);
            byte[] reply = endpoint.Changes
                ? await playerData.Database.Change(data => Change(data, context.Request, endpoint, body))
                : playerData.Database.Read(data => Read(data, context.Request, endpoint, body));
            context.Response.ContentType = "application/json; charset=utf-8";
            context.Response.ContentLength = reply.Length;
            await context.Response.Body.WriteAsync(reply, context.RequestAborted);
        }
        catch (Refusal refusal)
        {
            context.Response.StatusCode = refusal.Status;
        }
        catch (BadHttpRequestException error)
        {
            context.Response.StatusCode = error.StatusCode;
        }
        catch (TimeoutException)
        {
            // It may be asked again at once, while "unavailable" tells games of a maintenance.
            context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
        }
        catch (DatabaseException error)
        {
            await Console.Error.WriteLineAsync(error.Message);
            context.Response.StatusCode = StatusCodes.Status507InsufficientStorage;
        }
        catch (Exception error) when (error is OperationCanceledException or IOException && context.RequestAborted.IsCancellationRequested)
        {
            // The game has gone. If its request was heard it has been carried out, and the reply waits for the next try.
        }
        catch (Exception error)
        {
            // Addresses and bodies may hold secrets.
            await Console.Error.WriteLineAsync($"{endpoint.Method} {endpoint.Path} failed: {error}");
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    /// <summary>
    /// Lets somebody join and sign in without keeping anything of it. What a program does for the first time takes long, and players shouldn't
    /// wait for that. If it fails, they only wait.
    /// </summary>
    public async Task Rehearse()
    {
        try
        {
            await playerData.Database.Change(Join, isKept: false);
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"The rehearsal of a first sign-in failed: {error}");
        }

        byte[] Join(Transaction data)
        {
            var call = new Call(playerData, data, new DefaultHttpContext().Request);
            var account = Newcomer.Register(call, earlier: null, "test", girl: 1);
            call.Save();
            byte[] reply = Json.Write(SignIn.Open(call, account.user_id));
            call.Save();
            return reply;
        }
    }

    /// <summary>A reading leaves the token as it is.</summary>
    byte[] Read(Transaction data, HttpRequest request, Endpoint endpoint, byte[] body)
    {
        var call = new Call(playerData, data, request);
        call.Admit(endpoint.Access);
        object reply = endpoint.Answer(call, ReadInput(endpoint, body));
        if (findsLostChanges) call.ExpectNoChange();
        if (endpoint.Access is Access.Player or Access.Visitor) Json.FindToken(reply.GetType())?.SetValue(reply, call.Signature.Token);
        return Json.Write(reply);
    }

    byte[] Change(Transaction data, HttpRequest request, Endpoint endpoint, byte[] body)
    {
        var call = new Call(playerData, data, request);
        call.Admit(endpoint.Access);
        if (endpoint.Access != Access.Player) return Json.Write(Carry(call, endpoint, body));

        string token = call.Signature.Token;
        string asked = $"{endpoint.Method} {endpoint.Path}{request.QueryString} {Encoding.UTF8.GetString(body)}";
        if (StoredReplies.Find(data, token, asked) is { } stored) return stored;
        object answer = Carry(call, endpoint, body);
        Json.FindToken(answer.GetType())?.SetValue(answer, Sessions.NewToken(data, call.Signature.User));
        byte[] reply = Json.Write(answer);
        // What was refused may be granted the next time, and an account that has just been deleted has no token any more.
        if (!Json.IsRefusal(answer) && Sessions.FindToken(data, call.Signature) is { } number) StoredReplies.Keep(data, token, number, asked, reply);
        return reply;
    }

    /// <summary>A request that is refused changes nothing, whatever it has done until then.</summary>
    static object Carry(Call call, Endpoint endpoint, byte[] body) => call.Data.Try(
        () =>
        {
            object reply = endpoint.Answer(call, ReadInput(endpoint, body));
            if (!Json.IsRefusal(reply)) call.Save();
            return reply;
        },
        static reply => !Json.IsRefusal(reply));

    static object? ReadInput(Endpoint endpoint, byte[] body)
    {
        if (endpoint.Input == null) return null;
        try
        {
            return Json.HasHoles(body) ? throw new Refusal(Refusal.Unreadable) : Json.Read(body, endpoint.Input);
        }
        catch (JsonException)
        {
            throw new Refusal(Refusal.Unreadable);
        }
    }

    static async Task<byte[]> ReadBody(HttpRequest request)
    {
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body, request.HttpContext.RequestAborted);
        return body.ToArray();
    }
}
