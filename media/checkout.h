// The folders of data in the directory from which the program was built. Only checkout.cpp contains their paths, so
// that copies of the project in several directories can share the compiled code of all other files.
#pragma once

#include <filesystem>

namespace checkout {
std::filesystem::path texts();
std::filesystem::path packs();  // the folder of the finished packs
}  // namespace checkout
