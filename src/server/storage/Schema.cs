/*
 * Holds the SQL from which Database.Prepare builds or updates the tables whenever the server opens
 * its file. The file's user_version counts the steps it has taken, so Prepare runs only those from
 * that index on and then stores the new count, all in one transaction: a step that fails leaves
 * the file at its old version. Most tables hang on accounts by cascading keys, so deleting an
 * account also clears its states, sign-ins, session and standings. Rooms don't refer to accounts
 * and must be deleted by themselves, which takes their progress along.
 */
namespace Zuvanta.Server.Storage;

/// <summary>
/// How the tables came to be: each step leads from one version to the next, and a new database takes them all. What has once been released never
/// changes; whoever needs another table or column adds a step. Of passwords, tokens and other secrets there is never more than a hash.
/// </summary>
static class Schema
{
    /// <summary>
    /// The position is the version: a file at 2 runs Steps[2..], which adds room_progress and
    /// standings, and ends at 4. A step put anywhere but at the end would shift the others, and
    /// existing files would skip it or run one twice. Cascades work only because Database opens its
    /// writer with ForeignKeys on. The indexes on user_id and token let them find dependent rows
    /// without scanning a table; states needs none, as its primary key begins with user_id.
    /// Deleting a session takes its tokens, and these their replies.
    /// </summary>
    public static readonly string[] Steps =
    [
        """
        CREATE TABLE accounts (user_id TEXT PRIMARY KEY, password TEXT NOT NULL) WITHOUT ROWID;

        -- What the accounts own and have done, one row for each kind of it.
        CREATE TABLE states (
            user_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, name TEXT NOT NULL, value TEXT NOT NULL,
            PRIMARY KEY (user_id, name)) WITHOUT ROWID;

        -- Users of the sign-in service. Those who haven't got an account yet have no user_id.
        CREATE TABLE hosted_users (uid TEXT PRIMARY KEY, secret BLOB NOT NULL, user_id TEXT REFERENCES accounts ON DELETE CASCADE) WITHOUT ROWID;
        CREATE INDEX hosted_users_of_account ON hosted_users (user_id);

        -- Players who come from a launcher, by its name for them.
        CREATE TABLE viewers (viewer_id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE) WITHOUT ROWID;
        CREATE INDEX viewers_of_account ON viewers (user_id);

        -- Pairs with which an account can be taken to another machine.
        CREATE TABLE transfers (copy_id TEXT PRIMARY KEY, password TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE) WITHOUT ROWID;
        CREATE INDEX transfers_of_account ON transfers (user_id);

        -- The present session of each account, and the request tokens it was given.
        CREATE TABLE sessions (user_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE) WITHOUT ROWID;
        CREATE TABLE tokens (id INTEGER PRIMARY KEY AUTOINCREMENT, hash BLOB NOT NULL UNIQUE, user_id TEXT NOT NULL REFERENCES sessions ON DELETE CASCADE);
        CREATE INDEX tokens_of_session ON tokens (user_id);

        -- Replies to requests that changed something, ciphered with the token that signed the request.
        CREATE TABLE replies (request BLOB PRIMARY KEY, token INTEGER NOT NULL REFERENCES tokens ON DELETE CASCADE, reply BLOB NOT NULL) WITHOUT ROWID;
        CREATE INDEX replies_of_token ON replies (token);
        """,
        """
        -- Matches between players that aren't over yet.
        CREATE TABLE rooms (room_id TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;
        """,
        """
        -- How far they have come: it changes with every move, and the rest doesn't.
        CREATE TABLE room_progress (room_id TEXT PRIMARY KEY REFERENCES rooms ON DELETE CASCADE, value TEXT NOT NULL) WITHOUT ROWID;
        """,
        """
        -- What players have done on each day, for the rankings.
        CREATE TABLE standings (
            deed TEXT NOT NULL, day INTEGER NOT NULL, user_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, girl TEXT NOT NULL, count INTEGER NOT NULL,
            PRIMARY KEY (deed, day, user_id, girl)) WITHOUT ROWID;
        CREATE INDEX standings_of_account ON standings (user_id);
        """,
    ];
}
