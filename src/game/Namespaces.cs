// Each folder of the game has its namespace, also while nothing is in it yet.
namespace Zuvanta.Api { }
namespace Zuvanta.Bridge { }
namespace Zuvanta.Events { }
namespace Zuvanta.Framework { }
namespace Zuvanta.Match { }
namespace Zuvanta.Online { }
namespace Zuvanta.Results { }
namespace Zuvanta.Rewards { }
namespace Zuvanta.Shell { }
namespace Zuvanta.Shop { }
namespace Zuvanta.Startup { }
namespace Zuvanta.Story { }
namespace Zuvanta.Table { }
