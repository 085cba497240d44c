// Where things lie in this checkout. Only one small file knows, so that checkouts share all else that they compile.
#pragma once

#include <filesystem>

namespace checkout {
std::filesystem::path texts();
std::filesystem::path packs();  // the folder of those that were drawn
}  // namespace checkout
