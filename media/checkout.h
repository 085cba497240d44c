// The data folders of this checkout. Only checkout.cpp contains their paths, so that several checkouts can share the
// compiled code of all other files.
#pragma once

#include <filesystem>

namespace checkout {
std::filesystem::path texts();
std::filesystem::path packs();  // the folder of the finished packs
}  // namespace checkout
